/** As text styles name them. */
export type FontFamily = `GoodSansText-${"Regular" | "Medium" | "SemiBold" | "Bold" | "ExtraBold"}`;

export const fontOfWeight: { readonly [weight: string]: FontFamily } = {
  normal: "GoodSansText-Regular",
  "400": "GoodSansText-Regular",
  "500": "GoodSansText-Medium",
  "600": "GoodSansText-SemiBold",
  bold: "GoodSansText-Bold",
  "700": "GoodSansText-Bold",
  "800": "GoodSansText-ExtraBold",
  "900": "GoodSansText-ExtraBold",
};
