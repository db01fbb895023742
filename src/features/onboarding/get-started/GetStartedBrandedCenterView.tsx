import { useEffect, useRef } from "react";
import { useWindowDimensions } from "react-native";
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { useActions } from "@/core/state/hooks";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { useTheme } from "@/shared/components/theme/theme";

interface Props {
  brandedImageUrl: string;
  isPlayingAnimation: boolean;
  onAnimationStopped: () => void;
  /** Also when it takes too long. Can be called more than once. */
  onImageLoadFailed: () => void;
}

const PATIENCE = 2000;
const BEFORE_IT_SHOWS = 60;
const FADE_IN = { duration: 320, easing: Easing.out(Easing.cubic) };

/** The server's own picture in the middle of the start screen. */
export function GetStartedBrandedCenterView({
  brandedImageUrl,
  isPlayingAnimation,
  onAnimationStopped,
  onImageLoadFailed,
}: Props) {
  const { width } = useWindowDimensions();
  const { spacing } = useTheme();
  const size = width - 2 * spacing["screen-margin"];
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { send } = useActions(() => ({
    fail() {
      clearTimeout(timer.current);
      onImageLoadFailed();
    },
    stopped: () => onAnimationStopped(),
  }));

  useEffect(() => {
    timer.current = setTimeout(send.fail, PATIENCE);
    return () => clearTimeout(timer.current);
  }, [send]);
  useEffect(() => {
    if (!brandedImageUrl) send.fail();
  }, [brandedImageUrl, send]);
  useEffect(() => {
    if (!isPlayingAnimation) send.stopped();
  }, [isPlayingAnimation, send]);

  return (
    <ReanimatedBox width={size} height={size} style={style} {...accessibilityParams("decorative element")}>
      {brandedImageUrl !== "" && (
        <FastImageBox
          source={{ uri: brandedImageUrl }}
          useCachedPreview={false}
          width={size}
          height={size}
          onLoad={() => {
            clearTimeout(timer.current);
            opacity.set(withDelay(BEFORE_IT_SHOWS, withTiming(1, FADE_IN)));
          }}
          onError={send.fail}
        />
      )}
    </ReanimatedBox>
  );
}
