import type { TextStyle } from "react-native";
import { FONT_SIZES } from "../store/constants";
import type { TextLook } from "../store/settings";

/** The style of a text that the partner's settings describe. What they leave out stays as it is. */
export function lookOf(look: TextLook | null | undefined, normalWeight: TextStyle["fontWeight"]): TextStyle {
  const { size, color, emphasized } = look ?? {};
  const fontSize = size && FONT_SIZES[size];
  return {
    ...(fontSize && { fontSize, lineHeight: 1.1 * fontSize }),
    ...(color && { color }),
    fontWeight: emphasized ? "700" : normalWeight,
  };
}
