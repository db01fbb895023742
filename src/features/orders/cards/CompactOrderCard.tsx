import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import type { CardStore } from "./CompactTrackedItemCard";
import { FannedImageGap, FannedImageSize, FannedImageStack } from "./FannedImageStack";

interface Props {
  order: {
    lineItems: { nodes: readonly { productTitle: string | null }[] } | null;
    reze: CardStore | null;
  };
  images: readonly ImageRecord[];
  statusLabel: string;
  onPress: () => void;
}

/** An order in one row: what it is, and how far. */
export function CompactOrderCard({ order: { lineItems, reze }, images, statusLabel, onPress }: Props) {
  const [first, ...others] = lineItems?.nodes ?? [];
  const count = lineItems?.nodes.length ?? 0;
  const storesTitle = t("Feed.OrderCard.CompactTitle", { rezeName: reze?.name ?? "", count });
  const title = (first && !others.length && first.productTitle) || storesTitle;
  const logo = reze?.visualTheme?.logoImage;
  return (
    <Touchable
      testID="feed-compact-order-card"
      isListItem
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${statusLabel}`}
      onPress={onPress}
    >
      <HStack alignItems="center" gap="space-16">
        <Box height={FannedImageSize.XS}>
          <FannedImageStack
            images={images.length ? images.slice(0, 2) : logo ? [logo] : []}
            size={FannedImageSize.XS}
            gap={FannedImageGap.S}
            placeholderIcon="order"
          />
          <Box position="absolute" top={-6} right={-6}>
            <PackagePicture size={20} borderRadius="radius-max" />
          </Box>
        </Box>
        <HStack flex={1} alignItems="center" justifyContent="space-between" gap="space-8">
          <Text
            variant="bodyTitleSmall"
            numberOfLines={1}
            ellipsizeMode="tail"
            flexShrink={1}
            style={{ maxWidth: "85%" }}
          >
            {title}
          </Text>
          <Box
            flexShrink={0}
            paddingHorizontal="space-8"
            paddingVertical="space-4"
            borderRadius="radius-max"
            backgroundColor="bg-fill-secondary"
          >
            <Text variant="label" numberOfLines={1}>
              {statusLabel}
            </Text>
          </Box>
        </HStack>
      </HStack>
    </Touchable>
  );
}
