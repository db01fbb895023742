import type { DimensionValue } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { pulse } from "@/core/theme/pulse";
import { useTextScaleSettings } from "../theme/useTextScaleSettings";
import { Box, ReanimatedBox, type ReanimatedBoxProps } from "./Box";
import { Spinner } from "./Spinner";

export interface PlaceholderBoxProps extends Omit<ReanimatedBoxProps, "children" | "width" | "height"> {
  spinner?: boolean;
  /** Stands for a line of text, and grows with the text. */
  isText?: boolean;
  /** Default "100%". */
  width?: DimensionValue;
  /** Points; default 400. */
  height?: number;
  /** The layout around it decides. */
  unsetWidth?: boolean;
  unsetHeight?: boolean;
}

/**
 * Stands in the place of something that is loading.
 *
 * @noUseSignals
 */
export function PlaceholderBox({
  spinner = false,
  isText = false,
  width = "100%",
  height = 400,
  unsetWidth = false,
  unsetHeight = false,
  style,
  ...props
}: PlaceholderBoxProps) {
  const { scaledDimension } = useTextScaleSettings();
  const isStill = useReducedMotion();

  return (
    <ReanimatedBox
      width={unsetWidth ? undefined : width}
      height={unsetHeight ? undefined : isText ? scaledDimension(height) : height}
      overflow="hidden"
      backgroundColor="bg-fill-placeholder"
      {...props}
      style={[style, !isStill && pulse.shown]}
    >
      {spinner && (
        <Box flexBasis={height} justifyContent="space-evenly">
          <Spinner />
        </Box>
      )}
    </ReanimatedBox>
  );
}
