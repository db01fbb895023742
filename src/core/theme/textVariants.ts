import type { FontFamily } from "./fontOfWeight";

type Size = readonly [fontSize: number, lineHeight: number];

export interface TextVariantStyle {
  readonly fontFamily: FontFamily;
  readonly fontSize: { readonly smallPhone: number; readonly phone: number };
  readonly lineHeight: { readonly smallPhone: number; readonly phone: number };
  readonly letterSpacing: number;
}

const style = (
  weight: "Regular" | "Medium" | "SemiBold" | "Bold" | "ExtraBold",
  phone: Size,
  smallPhone: Size = phone,
  letterSpacing = 0,
): TextVariantStyle => ({
  fontFamily: `GoodSansText-${weight}`,
  fontSize: { smallPhone: smallPhone[0], phone: phone[0] },
  lineHeight: { smallPhone: smallPhone[1], phone: phone[1] },
  letterSpacing,
});

export const TextVariants = {
  heroBold: style("ExtraBold", [40, 44], [34, 38], -1),
  heroNormal: style("Bold", [34, 40], [30, 35], -0.8),
  heroSmall: style("Bold", [28, 34], [25, 30], -0.6),
  headerBold: style("ExtraBold", [28, 34], [25, 30], -0.6),
  headerNormal: style("Bold", [26, 32], [24, 29], -0.5),
  sectionTitle: style("Bold", [20, 26], [19, 24], -0.3),
  subtitle: style("Bold", [17, 22], [16, 21], -0.2),
  subtitleSmall: style("Bold", [15, 20], [14, 19], -0.1),
  bodyTitleLarge: style("SemiBold", [17, 24], [16, 22], -0.1),
  bodyTitleSmall: style("SemiBold", [15, 20], [14, 19]),
  bodyLarge: style("Regular", [17, 24], [16, 22]),
  bodyLargeBold: style("Bold", [17, 24], [16, 22]),
  bodySmall: style("Regular", [15, 20], [14, 19]),
  bodySmallBold: style("Bold", [15, 20], [14, 19]),
  caption: style("Regular", [13, 18]),
  captionMedium: style("Medium", [13, 18]),
  captionBold: style("Bold", [13, 18]),
  label: style("Medium", [12, 16]),
  badge: style("Medium", [11, 14]),
  badgeBold: style("Bold", [11, 14]),
  buttonLarge: style("SemiBold", [17, 20], [16, 20], -0.1),
  buttonMedium: style("SemiBold", [15, 20], [14, 20]),
  buttonSmall: style("SemiBold", [13, 18]),
  navigationTitle: style("SemiBold", [17, 22], [16, 21], -0.1),
  brandTextLarge: style("ExtraBold", [22, 26], [20, 24], -0.5),
  brandTextSmall: style("ExtraBold", [15, 18], [14, 17], -0.2),
} as const;

export type TextVariant = keyof typeof TextVariants;
