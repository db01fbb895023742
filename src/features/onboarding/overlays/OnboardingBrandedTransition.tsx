import { useEffect } from "react";
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useActions } from "@/core/state/hooks";
import { useSharedState } from "@/core/state/sharedState";
import { EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { TovoWordmark } from "@/shared/components/icons/logos";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { Text } from "@/shared/components/text/Text";

const COME = { duration: 180, easing: INCOMING_EASING };
/** The first screen of the app has come by then. */
const HOLD = 480;
const GO = { duration: 240, easing: EXIT_EASING };

const BLACK = "#000000";
const WHITE = "#FFFFFF";

/** Leads from the onboarding into the app. The screen beneath can be pressed at once. */
export function OnboardingBrandedTransition() {
  const { value: isVisible, setValue } = useSharedState("isBrandedOnboardingTransitionVisible", false);
  return isVisible ? <Transition onGone={() => setValue(false)} /> : null;
}

function Transition({ onGone }: { onGone: () => void }) {
  const progress = useSharedValue(0);
  const layerStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const contentStyle = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(progress.get(), [0, 1], [0.9, 1]) }],
  }));

  const { send } = useActions(() => ({ gone: () => onGone() }));
  useEffect(() => {
    const leaving = withTiming(0, GO, () => scheduleOnRN(send.gone));
    progress.set(withSequence(withTiming(1, COME), withDelay(HOLD, leaving)));
  }, [progress, send]);

  return (
    <OverlayView testID="OnboardingBrandedTransition" disableInteractions>
      <ReanimatedBox
        {...hideFromAccessibility(true)}
        flex={1}
        alignItems="center"
        justifyContent="center"
        style={[{ backgroundColor: BLACK }, layerStyle]}
      >
        <ReanimatedBox alignItems="center" gap="space-16" padding="screen-margin" style={contentStyle}>
          <TovoWordmark width={125} height={50} color={WHITE} />
          <Text variant="heroSmall" textAlign="center" style={{ color: WHITE }}>
            {t("SmartOnboarding.Welcome")}
          </Text>
        </ReanimatedBox>
      </ReanimatedBox>
    </OverlayView>
  );
}
