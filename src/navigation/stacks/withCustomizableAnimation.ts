import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import type { ScreenProps } from "./registry";

/** Lets whoever opens the screen choose its animation, by the parameter `animation`. */
export const withCustomizableAnimation =
  (options: NativeStackNavigationOptions) =>
  ({ route }: ScreenProps): NativeStackNavigationOptions => ({
    ...options,
    animation: (route.params as NativeStackNavigationOptions | undefined)?.animation ?? options.animation,
  });
