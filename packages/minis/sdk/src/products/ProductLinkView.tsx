import type { ReactNode } from "react";
import type { ColorToken } from "../theme/colors";
import { AnimatedImageBox } from "../views/AnimatedImageBox";
import { Box } from "../views/Box";
import { Text } from "../views/Text";
import { ProductVariantPrice, type VariantPrice } from "./ProductVariantPrice";
import { ReviewStars } from "./ReviewStars";
import { squareThumbnail } from "./squareThumbnail";

interface Props {
  /** Of any host. */
  imageUrl?: string | null;
  title?: string | null;
  variantPrice: VariantPrice;
  reducedColor?: ColorToken;
  /** Without one there are no stars. */
  rating?: number | null;
  /** Default: the colour of texts. */
  starColor?: string;
  heart: ReactNode;
  renderTouchable: (row: ReactNode) => ReactNode;
}

const IMAGE_SIZE = 70;
/** Of the heart, with the room around it. */
const HEART_ROOM = 56;

/** A product as a row that can lie on a picture, as wide as its parent. */
export const ProductLinkView = ({
  imageUrl,
  title,
  variantPrice,
  reducedColor,
  rating,
  starColor,
  heart,
  renderTouchable,
}: Props) => (
  <Box borderRadius="radius-12" backgroundColor="bg-fill">
    {renderTouchable(
      <Box flexDirection="row" alignItems="center" gap="space-12" padding="space-8">
        <Box
          width={IMAGE_SIZE}
          height={IMAGE_SIZE}
          borderRadius="radius-8"
          overflow="hidden"
          backgroundColor="bg-fill-secondary"
        >
          {imageUrl && (
            <AnimatedImageBox
              source={{ uri: squareThumbnail(imageUrl) }}
              width={IMAGE_SIZE}
              height={IMAGE_SIZE}
            />
          )}
        </Box>
        <Box flex={1} gap="space-2" style={{ paddingRight: HEART_ROOM - 8 }}>
          <Text variant="caption" numberOfLines={2} ellipsizeMode="tail">
            {title}
          </Text>
          {!!rating && <ReviewStars rating={rating} fillColor={starColor} />}
          <ProductVariantPrice variantPrice={variantPrice} reducedColor={reducedColor} marginEnd="none" />
        </Box>
      </Box>,
    )}
    <Box
      position="absolute"
      top={0}
      bottom={0}
      right={0}
      width={HEART_ROOM}
      alignItems="center"
      justifyContent="center"
      pointerEvents="box-none"
    >
      {heart}
    </Box>
  </Box>
);
