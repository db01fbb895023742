import { useState } from "react";
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useOnValueChange } from "@/core/state/hooks";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** A number with its unit. */
  text: string;
  testID?: string;
}

const LEAVE = { duration: 100, easing: Easing.in(Easing.circle) };
const ARRIVE = { duration: 120, easing: Easing.out(Easing.sin) };

/** One number of a countdown. A new one drops into the place of the one before. */
export function DropTimerField({ text, testID = "DROP_TIMER_FIELD_TEXT" }: Props) {
  const [shownText, showText] = useState(text);
  const progress = useSharedValue(0);
  useOnValueChange(text, (latest) => {
    progress.set(
      withTiming(1, LEAVE, (isFinished) => {
        if (!isFinished) return;
        scheduleOnRN(showText, latest);
        progress.set(-1);
        progress.set(withTiming(0, ARRIVE));
      }),
    );
  });
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [-1, 0, 1], [0.5, 1, 0], "clamp"),
    transform: [{ translateY: interpolate(progress.get(), [-1, 0, 1], [-3, 0, 6], "clamp") }],
  }));
  return (
    <ReanimatedBox paddingHorizontal="space-4" style={style}>
      <Text testID={testID} variant="bodySmall" fontVariant={["tabular-nums"]}>
        {shownText.padStart(3, "0")}
      </Text>
    </ReanimatedBox>
  );
}
