import { Box, type BoxProps } from "@/shared/components/box/Box";
import { MIN_BORDER_WIDTH } from "@/shared/components/theme/sizes";
import type { ColorToken } from "@/shared/components/theme/theme";

const variants: Record<DividerVariant, { thickness: number; color: ColorToken }> = {
  section_divider: { thickness: 5, color: "border-tertiary" },
  list_divider: { thickness: MIN_BORDER_WIDTH, color: "border-secondary" },
};

type DividerVariant = "section_divider" | "list_divider";

interface DividerProps extends BoxProps {
  vertical?: boolean;
  /** Without one the caller's own height or width counts. */
  variant?: DividerVariant;
}

export function Divider({ vertical, variant, ...props }: DividerProps) {
  const look = variant && variants[variant];
  return (
    <Box
      testID="Divider"
      alignSelf="stretch"
      backgroundColor={look?.color ?? "border-secondary"}
      {...{ [vertical ? "width" : "height"]: look?.thickness }}
      {...props}
    />
  );
}
