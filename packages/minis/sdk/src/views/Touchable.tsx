import { TouchableOpacity, type TouchableOpacityProps } from "react-native";
import { type PressableRole, usePressableRole } from "@/platform/pressableRole";

export interface TouchableProps extends Omit<TouchableOpacityProps, keyof PressableRole>, PressableRole {}

/**
 * Dims while it is pressed. One may stand inside another, also in browsers. Give it a label, unless its texts say it
 * all.
 *
 * @noUseSignals
 */
export function Touchable({ ref, accessible, accessibilityRole, ...props }: TouchableProps) {
  return <TouchableOpacity {...props} {...usePressableRole({ ref, accessible, accessibilityRole })} />;
}
