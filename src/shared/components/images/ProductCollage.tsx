import { memo } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { CollageImage } from "./CollageImage";
import type { ImageRecord } from "./imageRecord";
import { resizeImageUrlForPixelRatio } from "./imageUrls";

interface Props {
  /** What the pictures belong to. */
  title: string;
  /** Shows the first three. */
  images: readonly Pick<ImageRecord, "url" | "thumbhash">[];
  /** In points. */
  cardWidth: number;
  /** Width over height. */
  aspectRatio: number;
  /** Without it the card can't be pressed. */
  onPress?: () => void;
  onImageError?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const LINE = 2;

/** Up to three product pictures as one card: the first is large, the others stand beside it. */
export const ProductCollage = memo(function ProductCollage({
  title,
  images: [first, second, third],
  cardWidth,
  aspectRatio,
  onPress,
  onImageError,
  containerStyle,
}: Props) {
  const narrow = cardWidth / 3;
  const cell = (image: typeof first, width: number) => (
    <CollageImage
      uri={resizeImageUrlForPixelRatio(image?.url, width)}
      thumbhash={image?.thumbhash}
      onImageError={onImageError}
    />
  );
  return (
    <Box
      testID="PRODUCT_COLLAGE"
      width={cardWidth}
      aspectRatio={aspectRatio}
      overflow="hidden"
      borderWidth={0.5}
      borderColor="border-image"
      borderRadius="radius-12"
      backgroundColor="bg-overlay-fixed-dark-20"
      style={containerStyle}
    >
      <ConditionalTouchable
        accessibilityRole="imagebutton"
        accessibilityLabel={t("Store.CollectionCard.accessibilityHint", { title })}
        onPress={onPress && (() => onPress())}
        style={styles.pictures}
      >
        <Box flex={1}>{cell(first, second ? 2 * narrow : cardWidth)}</Box>
        {second && (
          <Box width={narrow} borderLeftWidth={LINE} borderColor="bg-fill">
            <Box flex={1} borderBottomWidth={third ? LINE / 2 : 0} borderColor="bg-fill">
              {cell(second, narrow)}
            </Box>
            {third && (
              <Box flex={1} borderTopWidth={LINE / 2} borderColor="bg-fill">
                {cell(third, narrow)}
              </Box>
            )}
          </Box>
        )}
      </ConditionalTouchable>
    </Box>
  );
});

const styles = StyleSheet.create({ pictures: { flex: 1, flexDirection: "row" } });
