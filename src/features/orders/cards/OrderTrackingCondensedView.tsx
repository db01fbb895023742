import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import type { CardStore } from "./CompactTrackedItemCard";
import { COMPACT_IMAGE_HEIGHT, TrackedItemCardImages } from "./TrackedItemCardImages";

interface Props {
  title: string;
  caption: string;
  reze?: CardStore | null;
  images?: readonly ImageRecord[];
}

/** The store, when, and what of an order, in one row. */
export const OrderTrackingCondensedView = ({ title, caption, reze, images = [] }: Props) => (
  <HStack width="100%" alignItems="center" gap="card-row-gutter">
    {reze ? (
      <MerchantAvatar size="s" image={reze.visualTheme?.logoImage} rezeName={reze.name ?? ""} />
    ) : (
      <PackagePicture size={avatarSize.s} testID="OrderHistoryItemDeliveryImage" />
    )}
    <Box flex={1}>
      <Text
        testID="OrderHistoryItemDeliveryName"
        variant="bodyTitleSmall"
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {title}
      </Text>
      <Text
        testID="OrderHistoryItemStatus"
        variant="caption"
        color="text-tertiary"
        numberOfLines={1}
        ellipsizeMode="tail"
      >
        {caption}
      </Text>
    </Box>
    <OrderTrackingCondensedImageCollage images={images} />
  </HStack>
);

export const OrderTrackingCondensedImageCollage = ({ images }: { images: readonly ImageRecord[] }) =>
  images.length > 0 && (
    <TrackedItemCardImages
      imageUris={images.map((image) => resizeImageForPixelRatio(image, COMPACT_IMAGE_HEIGHT) ?? "")}
      size={COMPACT_IMAGE_HEIGHT}
    />
  );
