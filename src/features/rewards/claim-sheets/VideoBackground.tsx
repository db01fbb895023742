import { useState } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImage } from "@/shared/components/images/FastImage";
import { LoopingVideo } from "@/shared/components/video/LoopingVideo";

interface Props {
  url: string;
  /** A still picture, which comes first. */
  placeholderURL?: string;
}

const APPEARING = { duration: 480 };

/** Fills its parent with a silent video that repeats. */
export function VideoBackground({ url, placeholderURL }: Props) {
  const [isReady, setReady] = useState(!placeholderURL);
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const appear = () => opacity.set(withTiming(1, APPEARING, () => scheduleOnRN(setReady, true)));
  return (
    <Box style={StyleSheet.absoluteFill} pointerEvents="none">
      {placeholderURL && (
        <ReanimatedBox style={[StyleSheet.absoluteFill, style]}>
          <FastImage source={{ uri: placeholderURL }} onLoadEnd={appear} style={StyleSheet.absoluteFill} />
        </ReanimatedBox>
      )}
      {isReady && <LoopingVideo url={url} />}
    </Box>
  );
}
