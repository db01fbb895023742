import type { ViewStyle } from "react-native";
import { type ShadowVariant, useTheme } from "@/shared/components/theme/theme";
import { Box, type BoxProps } from "./Box";

interface Props extends BoxProps {
  /** Only "m" has one. */
  shadow?: ShadowVariant;
}

/** A box high above the page. Where no shadow can be seen, it is lighter than what lies beneath. */
export function HighlightElevatedBox({ shadow, style, borderRadius, children, ...box }: Props) {
  const { colors, type } = useTheme();
  const shadowStyle: ViewStyle | undefined =
    shadow === "m"
      ? {
          backgroundColor: colors["bg-fill"],
          shadowColor: colors["bg-fill-fixed-dark"],
          shadowOffset: { width: 0, height: 12 },
          shadowOpacity: 0.2,
          shadowRadius: 30,
          elevation: 8,
        }
      : undefined;
  return (
    <Box borderRadius={borderRadius} {...box} style={[shadowStyle, style]}>
      <Box borderRadius={borderRadius} backgroundColor={type === "dark" ? "bg-overlay-highlight" : undefined}>
        {children}
      </Box>
    </Box>
  );
}
