import { MIN_BORDER_WIDTH } from "../theme/sizes";
import { Box, type BoxProps } from "./Box";

const variants = {
  list_divider: { thickness: MIN_BORDER_WIDTH, color: "border-secondary" },
  section_divider: { thickness: 5, color: "border-tertiary" },
} as const;

interface DividerProps extends BoxProps {
  vertical?: boolean;
  /** Default "list_divider". */
  variant?: keyof typeof variants;
}

/**
 * A line across its container, or down it.
 *
 * @noUseSignals
 */
export function Divider({ vertical = false, variant = "list_divider", ...props }: DividerProps) {
  const { thickness, color } = variants[variant];
  return (
    <Box
      alignSelf="stretch"
      backgroundColor={color}
      {...{ [vertical ? "width" : "height"]: thickness }}
      {...props}
    />
  );
}
