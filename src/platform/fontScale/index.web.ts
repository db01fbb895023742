import { StyleSheet, type TextProps } from "react-native";

/** Browsers tell apps no text size: the address of the first page may name one, as in `?fontScale=2`. */
const fontScale = Number(new URLSearchParams(globalThis.location?.search).get("fontScale")) || 1;

export const useFontScale = () => fontScale;

export function grownInBrowser(props: TextProps): TextProps {
  if (fontScale === 1) return props;
  const factor = Math.min(fontScale, props.maxFontSizeMultiplier || fontScale);
  const { fontSize, lineHeight } = StyleSheet.flatten(props.style) ?? {};
  const grown = {
    ...(fontSize && { fontSize: fontSize * factor }),
    ...(lineHeight && { lineHeight: lineHeight * factor }),
  };
  return { ...props, style: [props.style, grown] };
}
