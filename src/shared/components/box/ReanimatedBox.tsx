import type { ComponentProps } from "react";
import Animated from "react-native-reanimated";
import { useResolver } from "@/shared/components/theme/theme";
import type { BoxTokenProps } from "./Box";

type AnimatedViewProps = ComponentProps<typeof Animated.View>;

export interface ReanimatedBoxProps extends Omit<AnimatedViewProps, keyof BoxTokenProps>, BoxTokenProps {}

/**
 * The layout box that moves: it takes styles computed on the UI thread, `animatedProps`, and animations for
 * entering, leaving and changes of layout. What stands still is drawn by `Box`.
 *
 * @noUseSignals
 */
export function ReanimatedBox(props: ReanimatedBoxProps) {
  return <Animated.View {...useResolver().box(props)} />;
}

export default ReanimatedBox;
