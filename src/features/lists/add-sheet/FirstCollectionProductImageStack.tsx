import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { FavoriteIcon } from "./ListRows";

const SIZE = 120;
const cardsBehind = [
  { top: 6, left: -6, transform: [{ rotate: "-6deg" }] },
  { top: -1, left: 8, transform: [{ rotate: "6deg" }] },
];

/** A saved product on top of a stack that waits for more. */
export const FirstCollectionProductImageStack = ({ imageUrl }: { imageUrl?: string }) => (
  <Box testID="image-stack-container" width={128} height={128} marginVertical="space-8">
    {cardsBehind.map((style) => (
      <Box
        key={style.top}
        position="absolute"
        width={SIZE}
        height={SIZE}
        borderRadius="radius-12"
        borderWidth={1}
        borderColor="border-secondary"
        backgroundColor="bg-fill-tertiary"
        style={style}
      />
    ))}
    <Box
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      borderRadius="radius-12"
      borderWidth={1}
      borderColor="border-tertiary"
      backgroundColor="bg-fill-secondary"
      overflow="hidden"
    >
      {imageUrl ? (
        <ProductImage
          uri={resizeImageUrlForPixelRatio(imageUrl, SIZE)}
          imageAspectRatio={1}
          disableSizeWarnings
        />
      ) : (
        <Icon name="no-image" color="text-tertiary" />
      )}
    </Box>
    <Box position="absolute" style={{ right: 14, bottom: 14, transform: [{ scale: 0.75 }] }}>
      <FavoriteIcon isSelected />
    </Box>
  </Box>
);
