import { useEffect, useState } from "react";
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { accessibilityParams, hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { useActions } from "@/core/state/hooks";
import { INCOMING_EASING, STANDARD_EASING } from "@/core/theme/motion";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { PackageDrawing } from "@/shop/orders/PackageDrawing";
import { useStepProps } from "../flow/useStepProps";
import type { ClipboardProps } from "./ClipboardStep";
import { useSeen } from "./useSeen";

const DURATIONS = { FAST: 100, MEDIUM: 150, SLOW: 300 };
const START_TIMES = { SCREEN_FADE_IN: 200, CARDBOARD_BOX_START: 600 };
const BOX_SCALES = { INITIAL: 0.8, PEAK: 1.05, TROUGH: 0.98, FINAL: 1 };

const BOX_SIZE = 220;
const PICTURE_SIZE = 160;

/** Shows that the app looks for the order whose code was copied, and then what it has found. */
export function ClipboardScreen() {
  const { message, orderImageUrl, onSkip, onSeen } = useStepProps<ClipboardProps>();
  const isFound = message === "found";
  useSeen(isFound, onSeen);
  const screenOpacity = useSharedValue(0);
  const screenStyle = useAnimatedStyle(() => ({ opacity: screenOpacity.get() }));
  const [isBoxShown, setBoxShown] = useState(false);
  const hasButton = isBoxShown || isFound;

  useEffect(() => {
    const fade = withTiming(1, { duration: DURATIONS.SLOW, easing: INCOMING_EASING });
    screenOpacity.set(withDelay(START_TIMES.SCREEN_FADE_IN, fade));
  }, [screenOpacity]);

  return (
    <ScrollableLayout screenName={PageType.SmartOnboardingClipboard} renderAfterInteraction={false}>
      <ReanimatedBox flexGrow={1} paddingTop="space-64" style={screenStyle}>
        <Text
          variant="headerNormal"
          textAlign="center"
          accessibilityRole="header"
          accessibilityLiveRegion="polite"
        >
          {t(`SmartOnboarding.Clipboard.${isFound ? "Found" : "Searching"}`)}
        </Text>
        <VStack
          flexGrow={1}
          alignItems="center"
          justifyContent="center"
          {...accessibilityParams("decorative element")}
        >
          {isFound && orderImageUrl ? (
            <FastImageBox
              source={{ uri: orderImageUrl }}
              width={PICTURE_SIZE}
              height={PICTURE_SIZE}
              margin="space-32"
              borderRadius="radius-20"
            />
          ) : (
            <LargeBox onShown={() => setBoxShown(true)} />
          )}
        </VStack>
        {/* Its place is kept for it. */}
        <VStack
          style={{ opacity: hasButton ? 1 : 0 }}
          pointerEvents={hasButton ? "auto" : "none"}
          {...(!hasButton && hideFromAccessibility(true))}
        >
          <Button
            size="l"
            variant="tertiary"
            text={t(isFound ? "SmartOnboarding.Clipboard.Continue" : "SmartOnboarding.Skip")}
            onPress={isFound ? onSeen : onSkip}
          />
        </VStack>
      </ReanimatedBox>
    </ScrollableLayout>
  );
}

function LargeBox({ onShown }: { onShown: () => void }) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(BOX_SCALES.INITIAL);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: scale.get() }] }));
  const { send } = useActions(() => ({ shown: () => onShown() }));

  useEffect(() => {
    const to = (value: number, duration: number) => withTiming(value, { duration, easing: STANDARD_EASING });
    const settled = withTiming(
      BOX_SCALES.FINAL,
      { duration: DURATIONS.FAST, easing: STANDARD_EASING },
      (isDone) => isDone && scheduleOnRN(send.shown),
    );
    const { CARDBOARD_BOX_START } = START_TIMES;
    opacity.set(withDelay(CARDBOARD_BOX_START, to(1, DURATIONS.MEDIUM)));
    scale.set(
      withDelay(
        CARDBOARD_BOX_START,
        withSequence(to(BOX_SCALES.PEAK, DURATIONS.SLOW), to(BOX_SCALES.TROUGH, DURATIONS.MEDIUM), settled),
      ),
    );
  }, [opacity, scale, send]);

  return (
    <ReanimatedBox style={style}>
      <PackageDrawing size={BOX_SIZE} />
    </ReanimatedBox>
  );
}
