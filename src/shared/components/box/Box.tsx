import type { BoxStyleProps } from "@app/theme-kit";
import type { Ref } from "react";
import { type HostInstance, View, type ViewProps } from "react-native";
import { type AppTheme, useResolver } from "@/shared/components/theme/theme";

export type BoxTokenProps = BoxStyleProps<AppTheme>;

export interface BoxProps extends Omit<ViewProps, keyof BoxTokenProps>, BoxTokenProps {
  ref?: Ref<HostInstance>;
}

/**
 * The layout box for whatever does not move. Its style props take theme tokens, also per breakpoint. For
 * animated styles and layout animations there is `ReanimatedBox`, which costs several times as much to mount.
 *
 * @noUseSignals
 */
export function Box(props: BoxProps) {
  const resolved = useResolver().box(props);
  if (__DEV__) warnOfAnimatedStyle(resolved.style);
  return <View {...resolved} />;
}

function warnOfAnimatedStyle(style: unknown): void {
  if (Array.isArray(style)) style.forEach(warnOfAnimatedStyle);
  else if (style && typeof style === "object" && "viewDescriptors" in style)
    console.error("A Box does not draw animated styles: take ReanimatedBox.");
}
