import { useState } from "react";
import { StyleSheet } from "react-native";
import { useRetryOnceConnected } from "@/platform/connection/useRetryOnceConnected";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { ICON_SIZES } from "@/shared/components/icons/sizes";
import { FastImageWithCachedPreview } from "./FastImageWithCachedPreview";

interface Props {
  uri?: string | null;
  thumbhash?: string | null;
  onImageError?: () => void;
  /** Of the sign for a missing picture, in points. */
  iconSize?: number;
}

/** One of several pictures, in the whole of its place. */
export function CollageImage({ uri, thumbhash, onImageError, iconSize = ICON_SIZES.l }: Props) {
  // The address: in a recycled card another picture comes, which is tried anew.
  const [failedUri, setFailedUri] = useState<string>();
  useRetryOnceConnected(!!failedUri, () => setFailedUri(undefined));
  if (!uri || uri === failedUri) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Icon name="no-image" sizeInPixels={iconSize} color="text-tertiary" />
      </Box>
    );
  }
  return (
    <FastImageWithCachedPreview
      testID="COLLAGE_IMAGE"
      source={{ uri }}
      thumbhash={thumbhash}
      onError={() => {
        setFailedUri(uri);
        onImageError?.();
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
