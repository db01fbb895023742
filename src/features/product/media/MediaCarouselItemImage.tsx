import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import type { MediaImage } from "./mediaItems";

/** A picture in its own form, as large as the window allows. */
export function MediaCarouselItemImage({ alt, image }: Pick<MediaImage, "alt" | "image">) {
  const window = useWindowDimensions();
  const [isLoading, setLoading] = useState(true);
  const [size, setSize] = useState({
    width: image?.width || window.width,
    height: image?.height || window.height,
  });
  return (
    <Box justifyContent="center" backgroundColor={isLoading ? undefined : "bg-fill-fixed-light"}>
      {isLoading && (
        <Box position="absolute" top={0} right={0} bottom={0} left={0}>
          <PlaceholderBox unsetHeight flex={1} />
        </Box>
      )}
      <FastImageWithCachedPreview
        testID="MediaCarouselItemImage"
        accessibilityRole="image"
        accessibilityLabel={alt || t("Common.MissingImageDescription")}
        source={image?.url ? { uri: image.url } : undefined}
        thumbhash={image?.thumbhash}
        resizeMode="contain"
        disableLargeImageWarning
        onLoad={({ width, height }) => width && height && setSize({ width, height })}
        onLoadEnd={() => setLoading(false)}
        style={{ width: window.width, maxHeight: window.height, aspectRatio: size.width / size.height }}
      />
    </Box>
  );
}
