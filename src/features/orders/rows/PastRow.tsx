import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { FannedImageGap, FannedImageSize, FannedImageStack } from "@/features/orders/cards/FannedImageStack";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { PackagePicture } from "@/shop/orders/PackagePicture";

export interface PastRowProps {
  onPress: () => void;
  isFirstItem: boolean;
  accessibilityLabel: string;
}

interface Props extends PastRowProps {
  /** Without any, the picture of a package stands in their place. */
  images: readonly ImageRecord[];
  headline: string;
  /** Below the headline. */
  children?: ReactNode;
}

/** As wide as a full stack, so that all texts of a list begin in one line. */
const THUMBNAIL_WIDTH = FannedImageSize.M + 2 * FannedImageGap.S;

/** What is done with, in one row. */
export const PastRow = ({ images, headline, children, onPress, isFirstItem, accessibilityLabel }: Props) => (
  <Box
    testID="past-tracker-item-wrapper-box"
    paddingTop={isFirstItem ? undefined : "space-12"}
    paddingHorizontal="screen-margin"
  >
    <Touchable
      isListItem
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      onPress={() => onPress()}
    >
      <HStack gap="space-12">
        <Box width={THUMBNAIL_WIDTH}>
          {images.length > 0 ? (
            <FannedImageStack images={images} size={FannedImageSize.M} gap={FannedImageGap.S} />
          ) : (
            <Box accessibilityLabel={t("OrdersList.TrackerCard.ThumbnailA11yLabel")}>
              <PackagePicture size={FannedImageSize.M} />
            </Box>
          )}
        </Box>
        <Box flex={1} justifyContent="center">
          <Text variant="bodyTitleLarge">{headline}</Text>
          {children}
        </Box>
      </HStack>
    </Touchable>
  </Box>
);
