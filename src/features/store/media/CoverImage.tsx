import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ScrimGradient } from "@/shared/components/gradient/ScrimGradient";
import type { ScrimColors } from "@/shared/components/gradient/scrimColors";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { HEADER_STRETCH, pullToStretch } from "./pullToStretch";
import { useWithTimeout } from "./useWithTimeout";

interface Props {
  uri: string;
  thumbhash?: string | null;
  /** In points. */
  height: number;
  /** Of the list that it stands in. */
  scrollY?: SharedValue<number>;
  /** Of the scrim over it. */
  colorRange?: ScrimColors;
  onImageReady?: () => void;
  onImageError?: (error: Error) => void;
  children?: ReactNode;
}

/** Fills its parent with a merchant's picture. One that fails, or comes too late, leaves only its scrim. */
export function CoverImage({
  uri,
  thumbhash,
  height,
  scrollY,
  colorRange,
  onImageReady,
  onImageError,
  children,
}: Props) {
  const [hasFailed, setFailed] = useState(false);
  const { onLoad, onError } = useWithTimeout({
    onLoad: onImageReady,
    onError(error) {
      setFailed(true);
      onImageError?.(error);
    },
  });
  const stretch = useAnimatedStyle(() => pullToStretch(height, HEADER_STRETCH, scrollY));
  return (
    <Box flex={1} alignItems="center" justifyContent="center">
      <Animated.View style={[StyleSheet.absoluteFill, stretch]}>
        {!hasFailed && (
          <FastImageBox
            source={{ uri }}
            thumbhash={thumbhash}
            onLoad={onLoad}
            onError={({ error }) => onError(new Error(error))}
            style={StyleSheet.absoluteFill}
            testID="image-container"
          />
        )}
        <ScrimGradient fallbackRange="MediaBackground" colorRange={colorRange} />
      </Animated.View>
      {children}
    </Box>
  );
}
