import { useEffect, useRef } from "react";
import { Platform, type TextInputInstance } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { TextInput, type TextInputProps } from "@/shared/components/text/TextInput";
import { useTextVariantStyle } from "@/shared/components/text/useTextVariantStyle";
import { useTheme } from "@/shared/components/theme/theme";

interface Props extends Omit<TextInputProps, "ref" | "style"> {
  inputLabel: string;
}

/** A field for the one thing that a sheet asks for. */
export function GiantInput({ inputLabel, autoFocus, ...input }: Props) {
  const field = useRef<TextInputInstance>(null);
  const { colors } = useTheme();
  const { fontFamily } = useTextVariantStyle("heroNormal");
  useEffect(() => {
    // Android opens no keyboard for a field that asks for the focus while its sheet comes up.
    if (autoFocus && Platform.OS === "android") field.current?.focus();
  }, [autoFocus]);
  return (
    <Box gap="space-2">
      <Text variant="caption" color="text-tertiary" accessible={false}>
        {inputLabel}
      </Text>
      <TextInput
        accessibilityLabel={inputLabel}
        placeholderTextColor={colors["text-tertiary"]}
        {...input}
        ref={field}
        autoFocus={autoFocus}
        style={{
          fontFamily,
          fontSize: 32,
          lineHeight: 38,
          letterSpacing: -1.65,
          minHeight: 40,
          width: "100%",
        }}
      />
    </Box>
  );
}
