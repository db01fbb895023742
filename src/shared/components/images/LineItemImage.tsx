import { useState } from "react";
import { StyleSheet } from "react-native";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import type { RadiusToken } from "@/shared/components/theme/theme";
import { FastImageWithCachedPreview } from "./FastImageWithCachedPreview";
import type { ImageRecord } from "./imageRecord";
import { resizeImageForPixelRatio } from "./imageUrls";

interface Props {
  image?: ImageRecord | null;
  /** In points. Default 50. */
  imageSize?: number;
  borderRadius?: RadiusToken;
  onLoad?: () => void;
  onError?: () => void;
}

/** What was bought or found, as a small square at the start of its line. */
export function LineItemImage({ image, imageSize = 50, borderRadius = "radius-8", onLoad, onError }: Props) {
  const uri = resizeImageForPixelRatio(image, imageSize);
  // The address: in a recycled row another picture comes, which is tried anew.
  const [failedUri, setFailedUri] = useState<string>();
  useRetryOnceConnected(!!failedUri, () => setFailedUri(undefined));
  const hasPicture = !!uri && uri !== failedUri;
  return (
    <Box
      width={imageSize}
      height={imageSize}
      borderRadius={borderRadius}
      overflow="hidden"
      alignItems="center"
      justifyContent="center"
    >
      {hasPicture && (
        <FastImageWithCachedPreview
          source={{ uri }}
          thumbhash={image?.thumbhash}
          accessibilityLabel={image?.altText || undefined}
          onLoad={({ fromCustomCache }) => {
            if (!fromCustomCache) onLoad?.();
          }}
          onError={() => {
            setFailedUri(uri);
            onError?.();
          }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {/* Sets a white picture off from the page. */}
      <Box
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
        backgroundColor="bg-overlay-fixed-dark-04"
        alignItems="center"
        justifyContent="center"
      >
        {!hasPicture && <Icon name="no-image" sizeInPixels={0.4 * imageSize} color="text-tertiary" />}
      </Box>
    </Box>
  );
}
