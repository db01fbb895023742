import type { TextProps } from "@app/minis-legacy-sdk";
import { FONT_SIZES } from "../store/constants";
import type { TextLook } from "../store/settings";

/** How the partner's settings want a text. What they leave out stays as it is. */
export function lookOf(
  look: TextLook | null | undefined,
  normalWeight: TextProps["fontWeight"],
): Pick<TextProps, "fontSize" | "lineHeight" | "fontWeight" | "style"> {
  const { size, color, emphasized } = look ?? {};
  const fontSize = size && FONT_SIZES[size];
  return {
    ...(fontSize && { fontSize, lineHeight: 1.1 * fontSize }),
    fontWeight: emphasized ? "700" : normalWeight,
    style: color ? { color } : undefined,
  };
}
