import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

// What the server may name in the texts of a card, by the theme's own names.
const colors = [
  "bg-fill",
  "text",
  "text-brand",
  "text-secondary",
  "bg-fill-secondary",
  "bg-fill-brand-secondary",
  "text-fixed-light",
] as const satisfies readonly ColorToken[];
const variants = [
  "headerBold",
  "bodyLarge",
  "bodyTitleLarge",
  "bodyTitleSmall",
  "caption",
] as const satisfies readonly TextVariant[];

type ServerName = string | null | undefined;

export const convertServerFontColor = (name: ServerName) => colors.find((color) => color === name);
export const convertServerTextVariant = (name: ServerName) => variants.find((variant) => variant === name);
