import { type TextVariant, useResolver } from "@/shared/components/theme/theme";

/** The font, size and line height of a text variant, for views that are no themed text. */
export const useTextVariantStyle = (variant: TextVariant) => useResolver().textVariant(variant);
