import { colord } from "colord";
import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useTheme } from "@/shared/components/theme/theme";
import { SheetFooter, type SheetFooterProps } from "./SheetFooter";
import { useOptionRowStyles } from "./useOptionRowStyles";

/** Stands over the end of the sheet's content, which fades out beneath it. */
export function FloatingSheetFooter({ containerProps, ...footer }: SheetFooterProps) {
  const { colors } = useTheme();
  const fill = colors["bg-fill-float"];
  // Nothing shines through between two buttons that stack.
  const fadesUntil = useTextScaleSettings().adjustableLayout({ standard: 0.6, atVeryLargeTextScales: 0.3 });
  return (
    <Box position="absolute" bottom={0} left={0} right={0} pointerEvents="box-none">
      <Box style={StyleSheet.absoluteFill} pointerEvents="none">
        <LinearGradient
          colors={[colord(fill).alpha(0).toRgbString(), fill]}
          locations={[0, fadesUntil]}
          style={StyleSheet.absoluteFill}
        />
      </Box>
      {/* Rows that still shine through above the buttons can be pressed and scrolled. */}
      <SheetFooter {...footer} containerProps={{ pointerEvents: "box-none", ...containerProps }} />
    </Box>
  );
}

/** The end of a list under a floating footer, so that its last row can be scrolled clear of it. */
export function FloatingSheetFooterSpacer({ height }: { height?: number }) {
  const { footerHeight } = useOptionRowStyles();
  return <Box width="100%" height={height || footerHeight} />;
}
