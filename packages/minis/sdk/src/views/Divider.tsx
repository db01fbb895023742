import { MIN_BORDER_WIDTH } from "../theme/sizes";
import { Box, type BoxProps } from "./Box";

const variants = {
  list_divider: { thickness: MIN_BORDER_WIDTH, color: "border-secondary" },
  section_divider: { thickness: 5, color: "border-tertiary" },
} as const;
const none = { thickness: undefined, color: "border-secondary" } as const;

interface DividerProps extends BoxProps {
  vertical?: boolean;
  /** Default "list_divider". One that partners made up has no thickness. */
  variant?: keyof typeof variants;
}

/**
 * A line across its container, or down it.
 *
 * @noUseSignals
 */
export function Divider({ vertical = false, variant = "list_divider", ...props }: DividerProps) {
  const { thickness, color } = Object.hasOwn(variants, variant) ? variants[variant] : none;
  return (
    <Box
      testID="Divider"
      alignSelf="stretch"
      backgroundColor={color}
      {...{ [vertical ? "width" : "height"]: thickness }}
      {...props}
    />
  );
}
