/*
 * Draws a wide, centred button with a title, which turns grey and takes no press while it is
 * disabled.
 */
import { Text, Touchable } from "@app/minis-sdk";
import { StyleSheet } from "react-native";

interface Props {
  title: string;
  onPress: () => void;
  disabled?: boolean;
}

/**
 * `disabled` is passed on twice, once to block the press and once to tell assistive technology.
 * Its style comes second in the list, so that the grey replaces the blue.
 */
export const GenerateButton = ({ title, onPress, disabled = false }: Props) => (
  <Touchable
    aria-disabled={disabled}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
  >
    <Text
      textAlign="center"
      fontSize={16}
      lineHeight={22}
      fontWeight="600"
      style={disabled ? styles.disabledTitle : styles.title}
    >
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: "70%",
    alignSelf: "center",
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderRadius: 26,
    backgroundColor: "#007AFF",
  },
  disabled: { backgroundColor: "#ccc" },
  title: { color: "#FFFFFF" },
  disabledTitle: { color: "#666" },
});
