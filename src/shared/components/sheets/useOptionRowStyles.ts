import { useMemo } from "react";
import { TextVariants } from "@/core/theme/textVariants";
import { buttonSizeVariants } from "@/shared/components/buttons/buttonSizes";
import { SHEET_HEADER_HEIGHT } from "@/shared/components/layout/metrics";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import { useSheetHeight } from "./useSheetHeight";

/** What sheets with rows of options have in common, and how high they get. */
export function useOptionRowStyles(isCompact = false) {
  const { scaledDimension, adjustableLayout, isAccessibleFontScale } = useTextScaleSettings();
  const { getHeightEstimate } = useSheetHeight();

  return useMemo(() => {
    const { minHeight, paddingVertical, textVariant } = buttonSizeVariants.l;
    const buttonHeight = Math.max(
      minHeight,
      scaledDimension(TextVariants[textVariant].lineHeight.phone) + 2 * Spacing[paddingVertical],
    );
    const filterRowHeight =
      scaledDimension(TextVariants.bodyLarge.lineHeight.phone) + 2 * Spacing["space-12"];
    const footerHeight =
      adjustableLayout({
        standard: buttonHeight,
        atVeryLargeTextScales: 2 * buttonHeight + Spacing["space-16"],
      }) + Spacing["space-32"];

    return {
      filterRowStyles: {
        paddingVertical: "space-12",
        textVariant: isCompact ? "bodySmall" : "bodyLarge",
      },
      itemSeparatorStyles: { height: "space-8" },
      footerStyles: {
        containerPaddingTop: "space-32",
        containerMinHeight: buttonHeight,
        buttonMarginBottom: isAccessibleFontScale ? "space-16" : undefined,
        buttonSize: "l",
      },
      filterRowHeight,
      footerHeight,
      getModalHeightEstimate: ({
        dataLength,
        includeFooterInEstimate = true,
      }: {
        dataLength: number;
        includeFooterInEstimate?: boolean;
      }) =>
        getHeightEstimate({
          dataLength,
          rowHeight: filterRowHeight,
          headerHeight: SHEET_HEADER_HEIGHT,
          footerHeight: includeFooterInEstimate ? footerHeight : 0,
        }),
    } as const;
  }, [isCompact, scaledDimension, adjustableLayout, isAccessibleFontScale, getHeightEstimate]);
}
