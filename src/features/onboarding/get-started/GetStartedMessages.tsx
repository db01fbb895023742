import { useEffect, useRef, useState } from "react";
import {
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { EXIT_EASING, INCOMING_EASING } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

const COME = { duration: 320, easing: INCOMING_EASING };
const GO = { duration: 240, easing: EXIT_EASING };
/** Long enough to read it. */
const STAY = 2600;

export const getStartedMessages = () =>
  [1, 2, 3].map((number) => t(`SmartOnboarding.GetStarted.Message${number}`));

/** What the app is good for, one thing after the other. */
export function GetStartedMessages() {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const isReduceMotionEnabled = useReducedMotion();
  const messages = getStartedMessages();
  // Texts of several lines would move what stands below them.
  const isStill = isAccessibleFontScale || isReduceMotionEnabled;
  return isStill ? <Message text={messages.join(" ")} /> : <Changing messages={messages} />;
}

function Changing({ messages }: { messages: string[] }) {
  const [index, setIndex] = useState(0);
  const shown = useSharedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const style = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scale: interpolate(shown.get(), [0, 1], [0.94, 1]) }],
  }));

  const { send } = useActions(() => ({
    wait() {
      timer.current = setTimeout(send.leave, STAY);
    },
    leave: () => shown.set(withTiming(0, GO, (isDone) => isDone && scheduleOnRN(send.next))),
    next() {
      setIndex((index + 1) % messages.length);
      send.show();
    },
    show: () => shown.set(withTiming(1, COME, (isDone) => isDone && scheduleOnRN(send.wait))),
  }));
  useEffect(() => {
    send.show();
    return () => clearTimeout(timer.current);
  }, [send]);

  return (
    <ReanimatedBox accessible accessibilityLabel={messages.join(" ")} style={style}>
      <Message text={messages[index]} />
    </ReanimatedBox>
  );
}

const Message = ({ text }: { text: string | undefined }) => (
  <Text variant="bodyLarge" color="text-secondary" textAlign="center">
    {text}
  </Text>
);
