import { type ShadowVariant, useTheme } from "@/shared/components/theme/theme";
import { Box, type BoxProps } from "./Box";
import { ReanimatedBox, type ReanimatedBoxProps } from "./ReanimatedBox";

interface Elevation {
  shadow?: ShadowVariant;
}

/** @noUseSignals */
export function ElevatedBox({ shadow, ...props }: BoxProps & Elevation) {
  const { shadowVariants } = useTheme();
  return <Box backgroundColor="bg-fill" {...(shadow && shadowVariants[shadow])} {...props} />;
}

/** For elevated boxes with animated styles or layout animations. */
export function ReanimatedElevatedBox({ shadow, ...props }: ReanimatedBoxProps & Elevation) {
  const { shadowVariants } = useTheme();
  return <ReanimatedBox backgroundColor="bg-fill" {...(shadow && shadowVariants[shadow])} {...props} />;
}
