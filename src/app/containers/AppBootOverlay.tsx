import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useActions } from "@/core/state/hooks";
import { type SharedSlots, useSharedState } from "@/core/state/sharedState";
import { ANIMATION_DURATION_SHORT } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { SilentVideo } from "@/shared/components/video/SilentVideo";

type BootAsset = NonNullable<SharedSlots["bootAsset"]>;

const FADE = { duration: ANIMATION_DURATION_SHORT };
/** A video that has not begun by then is not worth the wait before an empty page. */
const PATIENCE = 2000;
const PICTURE_MILLIS = 2000;
const LONGEST_VIDEO_MILLIS = 6000;

/** Covers the first screen for a moment with what the server has for the start, such as the opening of a sale. */
export function AppBootOverlay() {
  const { value: asset, setValue } = useSharedState("bootAsset", undefined);
  return asset ? <TakeOver asset={asset} onGone={() => setValue(undefined)} /> : null;
}

function TakeOver({ asset: { image, videoUrl }, onGone }: { asset: BootAsset; onGone: () => void }) {
  // The first screen may be there already, and would be seen through it.
  const layerOpacity = useSharedValue(1);
  const contentOpacity = useSharedValue(0);
  const layerStyle = useAnimatedStyle(() => ({ opacity: layerOpacity.get() }));
  const contentStyle = useAnimatedStyle(() => ({ opacity: contentOpacity.get() }));

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { send } = useActions(() => ({
    leaveIn(millis: number) {
      clearTimeout(timer.current);
      timer.current = setTimeout(send.leave, millis);
    },
    showContent() {
      contentOpacity.set(withTiming(1, FADE));
      send.leaveIn(videoUrl ? LONGEST_VIDEO_MILLIS : PICTURE_MILLIS);
    },
    leave: () => layerOpacity.set(withTiming(0, FADE, (isDone) => isDone && scheduleOnRN(send.gone))),
    gone: () => onGone(),
  }));

  useEffect(() => {
    send.leaveIn(PATIENCE);
    return () => clearTimeout(timer.current);
  }, [send]);

  return (
    <OverlayView testID="AppBootOverlay">
      <ReanimatedBox {...hideFromAccessibility(true)} flex={1} backgroundColor="bg-fill" style={layerStyle}>
        <ReanimatedBox flex={1} style={contentStyle}>
          {videoUrl ? (
            <SilentVideo url={videoUrl} onStart={send.showContent} onEnd={send.leave} />
          ) : (
            <FastImageBox
              source={{ uri: image?.url ?? "" }}
              style={StyleSheet.absoluteFill}
              onLoad={send.showContent}
              onError={send.leave}
            />
          )}
        </ReanimatedBox>
      </ReanimatedBox>
    </OverlayView>
  );
}
