import { useState } from "react";
import { Platform, StyleSheet, TextInput, type TextInputProps } from "react-native";
import { t } from "@/core/i18n/translator";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { Text } from "@/shared/components/text/Text";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";

/** Points. */
export const PASSCODE_INPUT_HEIGHT = 55;

interface PasscodeInputProps
  extends Pick<TextInputProps, "accessibilityLabel" | "accessibilityHint" | "testID" | "editable"> {
  /** How many digits the code has; default 6. */
  pinCount?: number;
  /** For whoever wants to clear or fill it; otherwise the input keeps its text itself. */
  code?: string;
  onCodeChanged?: (code: string) => void;
  /** Called with the code when its last digit is entered. */
  onCodeFilled?: (code: string) => void;
  /** Of the digits; default "text". */
  textColor?: ColorToken;
  /** Of their boxes. */
  backgroundColor?: ColorToken;
}

/** Takes a code that was sent to the user. One invisible input lies over the boxes, so that codes can be pasted. */
export function PasscodeInput({
  pinCount = 6,
  code,
  onCodeChanged,
  onCodeFilled,
  textColor = "text",
  backgroundColor,
  accessibilityLabel = t("PasscodeInput.A11yLabel", { count: pinCount }),
  ...props
}: PasscodeInputProps) {
  const { type } = useTheme();
  const [typed, setTyped] = useState("");
  const [isFocused, setIsFocused] = useState(false);
  const digits = code ?? typed;
  const current = Math.min(digits.length, pinCount - 1);

  const change = (text: string) => {
    const all = text.replace(/\D/g, "");
    // Who types on after a whole code, which was wrong then, begins anew.
    const isAnew = digits.length === pinCount && all.length > pinCount && all.startsWith(digits);
    const entered = (isAnew ? all.slice(pinCount) : all).slice(0, pinCount);
    if (entered === digits) return;
    setTyped(entered);
    onCodeChanged?.(entered);
    if (entered.length === pinCount) onCodeFilled?.(entered);
  };

  return (
    <Box width="100%" maxWidth={295} alignSelf="center">
      <Box
        flexDirection="row"
        justifyContent="space-between"
        pointerEvents="none"
        {...accessibilityParams("split text inside box with single accessibilityLabel")}
      >
        {Array.from({ length: pinCount }, (_, index) => (
          <Box
            // biome-ignore lint/suspicious/noArrayIndexKey: a place has no other name
            key={index}
            width={45}
            height={PASSCODE_INPUT_HEIGHT}
            flexShrink={1}
            alignItems="center"
            justifyContent="center"
            borderRadius="radius-12"
            borderWidth={1}
            borderColor={isFocused && index === current ? "border-input-brand-focus" : "border"}
            backgroundColor={backgroundColor}
          >
            <Text color={textColor} fontSize={22} lineHeight={28} maxFontSizeMultiplier={1.5}>
              {digits[index]}
            </Text>
          </Box>
        ))}
      </Box>
      <TextInput
        {...props}
        accessibilityLabel={accessibilityLabel}
        value={digits}
        onChangeText={change}
        // On Android a keyboard would disturb the opening of the screen.
        autoFocus={Platform.OS !== "android"}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete={Platform.OS === "android" ? "sms-otp" : "one-time-code"}
        keyboardAppearance={type}
        caretHidden
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[StyleSheet.absoluteFill, styles.invisible]}
      />
    </Box>
  );
}

export default PasscodeInput;

const styles = StyleSheet.create({
  // Fully transparent, iOS would neither focus it nor offer codes for it.
  invisible: { opacity: 0.02, color: "transparent", outlineWidth: 0, outlineStyle: "solid" },
});
