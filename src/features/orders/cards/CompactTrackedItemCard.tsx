import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { useElevatedCardAnimation } from "@/shared/components/motion/useElevatedCardAnimation";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { cardLook } from "@/shop/orders/cardLook";
import { COMPACT_IMAGE_HEIGHT, TrackedItemCardImages } from "./TrackedItemCardImages";

export interface CardStore {
  name: string | null;
  visualTheme: { logoImage: ImageRecord | null } | null;
}

interface Props {
  title: string;
  subtitle?: string | null;
  reze?: CardStore | null;
  /** Without any, the picture of a package stands in their place. */
  images?: readonly ImageRecord[];
  onImageError?: (uri: string) => void;
  accessibilityLabel?: string;
  onPress: () => void;
}

/** An order or a package in one row. */
export function CompactTrackedItemCard({
  title,
  subtitle,
  reze,
  images,
  onImageError,
  accessibilityLabel,
  onPress,
}: Props) {
  const { maxLines } = useTextScaleSettings();
  const { pressActions, scaleAnimatedStyle } = useElevatedCardAnimation();
  const logo = reze?.visualTheme?.logoImage;
  const press = () => {
    pressActions.handlePress();
    onPress();
  };
  return (
    // A shelf cuts off what reaches beyond its cards, such as a shadow.
    <ReanimatedBox paddingBottom="space-8" style={scaleAnimatedStyle}>
      <Touchable
        testID="TRACKED_ITEM_CARD_TOUCHABLE"
        isListItem
        feedback="none"
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        onPressIn={pressActions.handlePressIn}
        onPressOut={pressActions.handlePressOut}
        onPress={press}
      >
        <ElevatedBox {...cardLook}>
          <HStack alignItems="center" gap="space-12" padding="space-12">
            {(logo || reze?.name) && <MerchantAvatar size="s" image={logo} rezeName={reze?.name} />}
            <Box flex={1}>
              <Text
                testID="COMPACT_ORDER_PRIMARY_LABEL"
                variant="caption"
                color="text-secondary"
                numberOfLines={maxLines(1)}
                ellipsizeMode="tail"
              >
                {title}
              </Text>
              {subtitle && (
                <Text
                  testID="COMPACT_ORDER_SECONDARY_LABEL"
                  variant="bodySmallBold"
                  numberOfLines={maxLines(1)}
                  ellipsizeMode="tail"
                >
                  {subtitle}
                </Text>
              )}
            </Box>
            <TrackedItemCardImages
              imageUris={images?.flatMap(
                (image) => resizeImageForPixelRatio(image, COMPACT_IMAGE_HEIGHT) || [],
              )}
              size={COMPACT_IMAGE_HEIGHT}
              onImageError={onImageError}
            />
          </HStack>
        </ElevatedBox>
      </Touchable>
    </ReanimatedBox>
  );
}
