import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { t } from "@/core/i18n/translator";
import type { MediaImage } from "@/features/product/media/mediaItems";
import { Box } from "@/shared/components/box/Box";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { fitInto, type Size } from "./zoom";

interface Props extends Pick<MediaImage, "alt" | "image"> {
  /** In points: what it may take of the window's height. */
  maxHeight: number;
  /** Default true. */
  showLoadingPlaceholder?: boolean;
}

/** A picture in its own form, as large as the window allows. */
export function MediaCarouselItemImage({ alt, image, maxHeight, showLoadingPlaceholder = true }: Props) {
  const window = useWindowDimensions();
  const [isLoading, setLoading] = useState(true);
  const [loadedSize, setLoadedSize] = useState<Size>();
  return (
    <Box justifyContent="center" backgroundColor={isLoading ? undefined : "bg-fill-fixed-light"}>
      {isLoading && showLoadingPlaceholder && (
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
        onLoad={({ width, height }) => width && height && setLoadedSize({ width, height })}
        onLoadEnd={() => setLoading(false)}
        style={fitInto(loadedSize ?? image, { width: window.width, height: maxHeight })}
      />
    </Box>
  );
}
