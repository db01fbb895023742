import type { GestureResponderEvent } from "react-native";
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";

const PRESSED_SCALE = 0.95;

/** A touchable whose content shrinks under the finger: for tiles, pills and pictures. */
export function TouchableWithScale({
  onPressIn,
  onPressOut,
  hitSlop = 0,
  accessibilityRole = "button",
  children,
  ...props
}: TouchableProps) {
  const scale = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  const pressIn = (event: GestureResponderEvent) => {
    onPressIn?.(event);
    scale.set(withTiming(PRESSED_SCALE, { duration: 150 }));
  };
  const pressOut = (event: GestureResponderEvent) => {
    onPressOut?.(event);
    scale.set(withSpring(1));
  };

  return (
    <Touchable
      {...props}
      hitSlop={hitSlop}
      accessibilityRole={accessibilityRole}
      onPressIn={pressIn}
      onPressOut={pressOut}
    >
      <ReanimatedBox flexGrow={1} style={style}>
        {children}
      </ReanimatedBox>
    </Touchable>
  );
}
