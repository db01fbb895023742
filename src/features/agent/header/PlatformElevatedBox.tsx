import { Platform } from "react-native";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { type ShadowVariant, useTheme } from "@/shared/components/theme/theme";

interface Props extends BoxProps {
  shadow?: ShadowVariant;
}

/** An elevated box over a web page. Android draws a shadow only around a view that it can't merge with others. */
export function PlatformElevatedBox({ backgroundColor = "bg-fill", shadow, style, ...props }: Props) {
  const { shadowVariants } = useTheme();
  if (Platform.OS === "ios") {
    return <ElevatedBox backgroundColor={backgroundColor} shadow={shadow} style={style} {...props} />;
  }
  if (!shadow) return <Box backgroundColor={backgroundColor} style={style} {...props} />;
  return (
    <Box pointerEvents="box-none" style={style}>
      <Box backgroundColor={backgroundColor} collapsable={false} {...shadowVariants[shadow]} {...props} />
    </Box>
  );
}
