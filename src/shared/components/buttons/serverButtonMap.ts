import type { ButtonVariant } from "@/shared/components/theme/theme";

/** The variant for a button style of the server. An action without a style is a `tertiary` button. */
export const serverButtonMap: { readonly [style: string]: ButtonVariant | undefined } = {
  PRIMARY: "primary",
  SECONDARY: "secondary",
  TERTIARY: "tertiary",
};
