import type { TextVariant } from "@/shared/components/theme/theme";

const bold: { readonly [Variant in TextVariant]?: TextVariant } = {
  caption: "captionBold",
  bodySmall: "bodySmallBold",
  bodyLarge: "bodyLargeBold",
};

/** The bold form of a variant that has one, else the variant. */
export const getBoldTextVariant = (variant: TextVariant) => bold[variant] ?? variant;
