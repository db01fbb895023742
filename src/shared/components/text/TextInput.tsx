import type { ComponentProps } from "react";
import { TextInput as PlatformTextInput, StyleSheet, type TextStyle } from "react-native";
import { grownInBrowser } from "@/platform/fontScale";
import { useTheme } from "@/shared/components/theme/theme";
import { useTextVariantStyle } from "./useTextVariantStyle";

export type TextInputProps = ComponentProps<typeof PlatformTextInput>;

/** The bare text field in the app's type; frames, labels and errors are the form field's. */
export function TextInput({ style, ...props }: TextInputProps) {
  const { colors, type } = useTheme();
  const { fontFamily, fontSize } = useTextVariantStyle("bodyLarge");
  return (
    <PlatformTextInput
      placeholderTextColor={colors["text-placeholder"]}
      selectionColor={colors["text-brand"]}
      keyboardAppearance={type}
      {...props}
      {...grownInBrowser({
        maxFontSizeMultiplier: props.maxFontSizeMultiplier,
        style: [styles.bare, { fontFamily, fontSize, color: colors.text }, style],
      })}
    />
  );
}

const styles = StyleSheet.create({
  // The caret shows the focus; a browser would draw its own frame besides.
  // What is too long ends in dots on phones; browsers have to be told.
  bare: { padding: 0, outlineWidth: 0, outlineStyle: "solid", textOverflow: "ellipsis" } as TextStyle,
});
