import { colord } from "colord";
import { isLightTextClearerOn } from "@/shared/components/images/colorTests";
import { type AppTheme, tovoAppDarkTheme, tovoAppLightTheme } from "@/shared/components/theme/theme";

const textsOf = ({ colors }: AppTheme) => ({ regular: colors.text, subdued: colors["text-tertiary"] });

export const ReviewsTheme = { light: textsOf(tovoAppLightTheme), dark: textsOf(tovoAppDarkTheme) };

/** The text's colours on a merchant's. None on the page's own, nor on what is no colour. */
export function getReviewTextColor(background: string | null | undefined) {
  if (!background || !colord(background).isValid()) return undefined;
  return isLightTextClearerOn(background) ? ReviewsTheme.dark : ReviewsTheme.light;
}
