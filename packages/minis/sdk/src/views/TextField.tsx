import { type ComponentProps, type Ref, useImperativeHandle, useRef, useState } from "react";
import { TextInput as PlatformTextInput, Pressable, StyleSheet, type TextInputInstance } from "react-native";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { grownInBrowser } from "@/platform/fontScale";
import { TextFieldErrorFooter } from "../choices/TextFieldErrorFooter";
import { useResponsiveProp, useTheme } from "../theme/theme";
import { useTextScaleSettings } from "../theme/useTextScaleSettings";
import { Box } from "./Box";
import { Text } from "./Text";

export interface TextFieldProps extends Omit<ComponentProps<typeof PlatformTextInput>, "ref" | "editable"> {
  /** Reaches the text input, to focus it. */
  ref?: Ref<TextInputInstance>;
  /** Stands in the empty field, and above its text. */
  label?: string;
  /** What is wrong; it shows below the field. */
  error?: string;
  disabled?: boolean;
}

const PADDING = 8;
/** Of label and text, one above the other. */
const CONTENT_HEIGHT = 42;
const MULTILINE_CONTENT_HEIGHT = 84;

/** A text to type, with its frame. */
export function TextField({
  ref,
  label,
  error,
  disabled = false,
  value,
  defaultValue,
  placeholder,
  multiline = false,
  accessibilityLabel = label ?? placeholder,
  onChangeText,
  onFocus,
  onBlur,
  style,
  ...props
}: TextFieldProps) {
  const { colors, textVariants, type } = useTheme();
  const { fontFamily } = textVariants.bodyLarge;
  const fontSize = useResponsiveProp(textVariants.bodyLarge.fontSize);
  const { scaledDimension } = useTextScaleSettings();
  const [typed, setTyped] = useState(defaultValue ?? "");
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => input.current as TextInputInstance);

  const isLabelAbove = !!label && (isFocused || !!(value ?? typed));
  const borderWidth = error || isFocused ? 1.25 : 0.5;
  return (
    <Box>
      <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={() => input.current?.focus()}>
        <Box
          justifyContent={multiline ? undefined : "center"}
          minHeight={scaledDimension(multiline ? MULTILINE_CONTENT_HEIGHT : CONTENT_HEIGHT) + 2 * PADDING}
          borderRadius="radius-12"
          borderWidth={borderWidth}
          borderColor={error ? "border-critical" : isFocused ? "border-input-active" : "border-input"}
          backgroundColor={disabled ? "bg-fill-secondary" : "bg-fill"}
          // The border takes its width from the padding: nothing moves when it grows.
          style={{ paddingHorizontal: 2 * PADDING - borderWidth, paddingVertical: PADDING - borderWidth }}
        >
          {isLabelAbove && (
            <Text
              variant="caption"
              color={error ? "text-critical" : "text-secondary"}
              numberOfLines={1}
              {...accessibilityParams("title over accessible field")}
            >
              {label}
            </Text>
          )}
          <PlatformTextInput
            {...props}
            ref={input}
            value={value}
            defaultValue={defaultValue}
            placeholder={isLabelAbove ? placeholder : (label ?? placeholder)}
            placeholderTextColor={colors["text-placeholder"]}
            selectionColor={colors["text-brand"]}
            keyboardAppearance={type}
            multiline={multiline}
            editable={!disabled}
            accessibilityLabel={accessibilityLabel}
            onChangeText={(text) => {
              setTyped(text);
              onChangeText?.(text);
            }}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            {...grownInBrowser({
              style: [
                styles.bare,
                { fontFamily, fontSize, color: colors[disabled ? "text-tertiary" : "text"] },
                multiline && styles.lines,
                style,
              ],
            })}
          />
        </Box>
      </Pressable>
      {error && <TextFieldErrorFooter message={error} />}
    </Box>
  );
}

const styles = StyleSheet.create({
  // The frame shows the focus; a browser would draw its own besides.
  bare: { padding: 0, outlineWidth: 0, outlineStyle: "solid" },
  lines: { flexGrow: 1, textAlignVertical: "top" },
});
