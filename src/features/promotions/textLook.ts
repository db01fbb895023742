import { SERVER_TEXT_COLOR_MAP } from "@/core/format/serverTextColors";
import { SERVER_TEXT_VARIANT_MAP } from "@/features/feed/nodes/serverStyles";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";
import type { PromotionTextFragment } from "./promotions.generated";

interface TextLook {
  variant: TextVariant;
  color: ColorToken;
}

const variants: { readonly [name: string]: TextVariant | undefined } = SERVER_TEXT_VARIANT_MAP;
const colors: { readonly [name: string]: ColorToken | undefined } = SERVER_TEXT_COLOR_MAP;

/** A promotion's text as the server wants it. What it doesn't say, or the app doesn't know, is as the app has it. */
export const textLook = (
  hint: PromotionTextFragment | null | undefined,
  { variant, color }: TextLook,
): TextLook => ({
  variant: variants[hint?.textVariant ?? ""] ?? variant,
  color: colors[hint?.textColor ?? ""] ?? color,
});
