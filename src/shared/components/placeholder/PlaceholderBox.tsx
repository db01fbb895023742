import { useRef } from "react";
import type { DimensionValue, HostInstance } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { pulse } from "@/core/theme/pulse";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { useReportedArea } from "./useReportedArea";

export interface PlaceholderBoxProps extends Omit<ReanimatedBoxProps, "ref" | "width" | "height"> {
  /** Stands for a line of text, and grows with the text. */
  isText?: boolean;
  /** Default "100%". */
  width?: DimensionValue;
  /** Points; default 400. */
  height?: number;
  /** The layout around it decides. */
  unsetWidth?: boolean;
  unsetHeight?: boolean;
  /** Fades in instead of standing there at once. */
  startTransparent?: boolean;
}

/**
 * Stands in the place of something that is loading.
 *
 * @noUseSignals
 */
export function PlaceholderBox({
  isText = false,
  width = "100%",
  height = 400,
  unsetWidth = false,
  unsetHeight = false,
  startTransparent = false,
  borderRadius,
  style,
  ...props
}: PlaceholderBoxProps) {
  const view = useRef<HostInstance>(null);
  const grownHeight = useAccessibleSize(height);
  const isStill = useReducedMotion();
  useReportedArea(view);

  return (
    <ReanimatedBox
      ref={view}
      width={unsetWidth ? undefined : width}
      height={unsetHeight ? undefined : isText ? grownHeight : height}
      overflow="hidden"
      backgroundColor="bg-fill-placeholder"
      borderRadius={isText ? "radius-4" : borderRadius}
      {...props}
      style={[style, !isStill && (startTransparent ? pulse.startsTransparent : pulse.shown)]}
    />
  );
}
