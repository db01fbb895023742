import { Text, Touchable } from "@app/minis-legacy-sdk";
import { useContext } from "react";
import { StyleSheet } from "react-native";
import { QuizFullContext } from "../contexts";
import { TEXT_COLOR } from "../HtmlText";
import { setContrast } from "../rules/contrast";

interface Props {
  text: string;
  /** Chosen, or the one way on. */
  isFilled?: boolean;
  /** It is one of several answers. */
  isChoice?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** A button in the colour of the quiz's questions. */
export function ThemeButton({ text, isFilled = false, isChoice = false, disabled = false, onPress }: Props) {
  const color = useContext(QuizFullContext).theme?.colors?.question || TEXT_COLOR;
  return (
    <Touchable
      accessibilityRole={isChoice ? "togglebutton" : "button"}
      accessibilityLabel={text}
      aria-checked={isChoice ? isFilled : undefined}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.button,
        { borderColor: color, opacity: disabled ? 0.4 : 1 },
        isFilled && { backgroundColor: color },
      ]}
    >
      <Text variant="buttonLarge" textAlign="center" style={{ color: isFilled ? setContrast(color) : color }}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    justifyContent: "center",
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
});
