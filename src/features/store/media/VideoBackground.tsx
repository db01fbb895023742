import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { Box } from "@/shared/components/box/Box";
import { ScrimGradient } from "@/shared/components/gradient/ScrimGradient";
import type { ScrimColors } from "@/shared/components/gradient/scrimColors";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { LoopingVideo } from "@/shared/components/video/LoopingVideo";
import { CoverImage } from "./CoverImage";

export interface VideoBackgroundProps {
  /** The video's address. */
  source: string;
  /** Shows until the video plays, and in its place to people who want less motion. */
  thumbnailUrl?: string | null;
  width: number;
  height: number;
  accessibilityLabel?: string;
  paused?: boolean;
  /** Default true. */
  showScrim?: boolean;
  colorRange?: ScrimColors;
  onLoad?: () => void;
  onError?: (error: Error) => void;
}

/** Fills its parent with a silent video. */
export function VideoBackground({
  source,
  thumbnailUrl,
  width,
  height,
  accessibilityLabel,
  paused,
  showScrim = true,
  colorRange,
  onLoad,
  onError,
}: VideoBackgroundProps) {
  const isStill = useReducedMotion();
  const hasNothingToLoad = isStill && !thumbnailUrl;
  useEffect(() => {
    if (hasNothingToLoad) onLoad?.();
  }, [hasNothingToLoad, onLoad]);

  if (isStill && thumbnailUrl)
    return <CoverImage uri={thumbnailUrl} height={height} colorRange={colorRange} onImageReady={onLoad} />;
  if (isStill) return <ScrimGradient fallbackRange="MediaBackground" colorRange={colorRange} />;
  return (
    <Box position="absolute" top={0} bottom={0} width={width}>
      {thumbnailUrl && <FastImageBox source={{ uri: thumbnailUrl }} style={StyleSheet.absoluteFill} />}
      <LoopingVideo
        url={source}
        accessibilityLabel={accessibilityLabel}
        paused={paused}
        onLoad={onLoad}
        onError={onError}
      />
      {showScrim && <ScrimGradient fallbackRange="MediaBackground" colorRange={colorRange} />}
    </Box>
  );
}
