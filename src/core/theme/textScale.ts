type TextScale = "standard" | "very large";

const VERY_LARGE_FROM = 1.5;

export const textScale = ({ fontScale }: { fontScale: number }) => ({
  scale: (fontScale < VERY_LARGE_FROM ? "standard" : "very large") as TextScale,
  fontScale,
});

export const scaleValue = <Value>(value: Value, factor: number) =>
  typeof value === "number" ? value * factor : value;

/** What a layout does for the user's text size. */
export interface TextScaleSettings {
  fontScale: number;
  isAccessibleFontScale: boolean;
  /** For the dividers between items that sit side by side until they stack. */
  dividerMode: { vertical: boolean };
  flexDirection: "row" | "column";
  footerMode: "sticky" | "scrolling";
  maxLines: (lines: number) => number;
  adjustableLayout: <Standard, Large = Standard>(choices: {
    standard: Standard;
    atVeryLargeTextScales: Large;
  }) => Standard | Large;
  /** A number, or the numbers of a value per breakpoint, grown with the text. */
  scaledDimension: <Value>(value: Value) => Scaled<Value>;
}

type Scaled<Value> = Value extends number ? number : Value;

export function settings({ scale, fontScale }: ReturnType<typeof textScale>): TextScaleSettings {
  const isLarge = scale === "very large";

  const scaledDimension = (value: unknown) => {
    if (typeof value === "function" || typeof value === "boolean") return undefined;
    if (typeof value !== "object" || value === null || !("phone" in value))
      return scaleValue(value, fontScale);
    const { smallPhone, phone, tablet } = value as Record<string, unknown>;
    return {
      smallPhone: scaleValue(smallPhone, fontScale),
      phone: scaleValue(phone, fontScale),
      tablet: scaleValue(tablet, fontScale),
    };
  };

  return {
    fontScale,
    isAccessibleFontScale: isLarge,
    dividerMode: { vertical: !isLarge },
    flexDirection: isLarge ? "column" : "row",
    footerMode: isLarge ? "scrolling" : "sticky",
    maxLines: (lines) => (isLarge ? lines + 1 : lines),
    adjustableLayout: ({ standard, atVeryLargeTextScales }) => (isLarge ? atVeryLargeTextScales : standard),
    scaledDimension: scaledDimension as TextScaleSettings["scaledDimension"],
  };
}
