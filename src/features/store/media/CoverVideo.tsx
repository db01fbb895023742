import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { HEADER_STRETCH, pullToStretch } from "./pullToStretch";
import { useWithTimeout } from "./useWithTimeout";
import { VideoBackground, type VideoBackgroundProps } from "./VideoBackground";

interface Props
  extends Pick<
    VideoBackgroundProps,
    "thumbnailUrl" | "width" | "height" | "paused" | "showScrim" | "colorRange"
  > {
  rezeName: string;
  url: string;
  /** Of the list that it stands in. */
  scrollY?: SharedValue<number>;
  onVideoReady?: () => void;
  /** Also when it is only slow, which `isAssetTimeoutError` tells. The video stays. */
  onVideoError?: (error: Error) => void;
}

/** Fills its parent with a merchant's video. */
export function CoverVideo({ rezeName, url, scrollY, onVideoReady, onVideoError, ...video }: Props) {
  const { height } = video;
  const { onLoad, onError } = useWithTimeout({ onLoad: onVideoReady, onError: onVideoError });
  const stretch = useAnimatedStyle(() => pullToStretch(height, HEADER_STRETCH, scrollY));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, stretch]} testID="video-container">
      <VideoBackground
        {...video}
        source={url}
        accessibilityLabel={rezeName}
        onLoad={onLoad}
        onError={onError}
      />
    </Animated.View>
  );
}
