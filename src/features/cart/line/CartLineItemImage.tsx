import { useState } from "react";
import { CART_ITEM_IMAGE_WIDTH } from "@/features/cart/data/cart";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props extends Omit<BoxProps, "children"> {
  imageUrl?: string | null;
  imageAltText?: string | null;
  soldOut?: boolean;
  onPress?: () => void;
  pressAccessibilityLabel?: string;
}

/** What a line holds, as a small square. */
export function CartLineItemImage({
  imageUrl,
  imageAltText,
  soldOut = false,
  onPress,
  pressAccessibilityLabel,
  ...box
}: Props) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  // The address, so that another picture is tried anew.
  const [failedUrl, setFailedUrl] = useState<string>();
  const width = isAccessibleFontScale ? "100%" : CART_ITEM_IMAGE_WIDTH;
  const uri =
    imageUrl && resizeImageForPixelRatio(createReducedImageFromUrl(imageUrl), CART_ITEM_IMAGE_WIDTH);

  const picture =
    uri && imageUrl !== failedUrl ? (
      <FastImageWithCachedPreview
        source={{ uri }}
        accessibilityLabel={onPress ? undefined : imageAltText || undefined}
        onError={() => setFailedUrl(imageUrl)}
        style={{ width, aspectRatio: 1, borderRadius: 8, opacity: soldOut ? 0.3 : 1 }}
      />
    ) : (
      <Box
        width={width}
        aspectRatio={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor="bg-fill-secondary"
        borderRadius="radius-8"
        opacity={0.2}
        {...box}
      >
        <Icon name="no-image" />
      </Box>
    );
  if (!onPress) return picture;
  return (
    <Touchable
      accessibilityRole="imagebutton"
      accessibilityLabel={pressAccessibilityLabel}
      accessibilityHint={imageAltText || undefined}
      onPress={onPress}
      style={{ alignSelf: isAccessibleFontScale ? "stretch" : "flex-start" }}
    >
      {picture}
      <Box
        position="absolute"
        top={0}
        bottom={0}
        left={0}
        right={0}
        borderRadius="radius-8"
        backgroundColor="bg-overlay-fixed-dark-04"
        pointerEvents="none"
      />
    </Touchable>
  );
}
