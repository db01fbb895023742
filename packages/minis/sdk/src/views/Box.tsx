import type { BoxStyleProps } from "@app/theme-kit";
import type { ComponentProps, Ref } from "react";
import { type HostInstance, View, type ViewProps } from "react-native";
import Animated from "react-native-reanimated";
import { type MinisTheme, useResolver } from "../theme/theme";

export type BoxTokenProps = BoxStyleProps<MinisTheme>;

export interface BoxProps extends Omit<ViewProps, keyof BoxTokenProps>, BoxTokenProps {
  ref?: Ref<HostInstance>;
}

/**
 * The layout box. Its style props take theme tokens, also per breakpoint.
 *
 * @noUseSignals
 */
export const Box = (props: BoxProps) => <View {...useResolver().box(props)} />;

type AnimatedViewProps = ComponentProps<typeof Animated.View>;

export interface ReanimatedBoxProps extends Omit<AnimatedViewProps, keyof BoxTokenProps>, BoxTokenProps {}

/**
 * The layout box that moves: it takes animated styles too.
 *
 * @noUseSignals
 */
export const ReanimatedBox = (props: ReanimatedBoxProps) => <Animated.View {...useResolver().box(props)} />;
