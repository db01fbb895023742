import { useEffect, useState } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useDisableButtons } from "../flow/flowState";
import { useOnboardingAsset } from "../flow/onboardingAssets";
import { useStepProps } from "../flow/useStepProps";
import { GetStartedBrandedCenterView } from "./GetStartedBrandedCenterView";
import { GetStartedDefaultCenterView } from "./GetStartedDefaultCenterView";
import type { GetStartedProps } from "./GetStartedStep";

/** The server's picture, or else the app's own. Comes to rest once the user goes on, and then leaves. */
export function GetStartedCenter() {
  const { isLeaving = false, onLeft } = useStepProps<GetStartedProps>();
  const { buttonsDisabled } = useDisableButtons();
  const { isAccessibleFontScale } = useTextScaleSettings();
  const brandedImageUrl = useOnboardingAsset("get_started_image");
  const [hasFailed, setHasFailed] = useState(false);
  const [isAtRest, setAtRest] = useState(false);

  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const { send } = useActions(() => ({ left: () => onLeft?.() }));
  // Beside very large texts there is nothing that moves.
  const isGoing = isLeaving && (isAtRest || isAccessibleFontScale);
  useEffect(() => {
    if (isGoing) opacity.set(withTiming(0, FADE_ANIMATION, (isDone) => isDone && scheduleOnRN(send.left)));
  }, [isGoing, opacity, send]);

  const center = { isPlayingAnimation: !buttonsDisabled, onAnimationStopped: () => setAtRest(true) };
  return (
    <ReanimatedBox flexGrow={1} alignSelf="stretch" alignItems="center" justifyContent="center" style={style}>
      {brandedImageUrl && !hasFailed ? (
        <GetStartedBrandedCenterView
          {...center}
          brandedImageUrl={brandedImageUrl}
          onImageLoadFailed={() => setHasFailed(true)}
        />
      ) : (
        <GetStartedDefaultCenterView {...center} />
      )}
    </ReanimatedBox>
  );
}
