import { Icon, type IconName, Text, Touchable } from "@app/minis-sdk";
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

interface Props {
  text: string;
  icon?: IconName;
  /** "outlined" is for what is second. */
  variant: "white" | "outlined" | "black";
  onPress: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

const weights = { white: "400", outlined: "700", black: "500" } as const;

/** A button with round ends, as wide as its place. */
export const PillButton = ({
  text,
  icon,
  variant,
  style,
  accessibilityLabel = text,
  ...touchable
}: Props) => (
  <Touchable
    {...touchable}
    accessibilityLabel={accessibilityLabel}
    style={[styles.pill, styles[variant], touchable.disabled && styles.disabled, style]}
  >
    {icon && (
      <Icon name={icon} size="s" color={variant === "black" ? "text-fixed-light" : "text-fixed-dark"} />
    )}
    <Text
      textAlign="center"
      flexShrink={1}
      fontSize={variant === "black" ? 16 : 18}
      lineHeight={22}
      fontWeight={weights[variant]}
      style={variant === "black" ? styles.light : variant === "white" ? styles.grey : styles.dark}
    >
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderRadius: 100,
  },
  white: {
    backgroundColor: "#FFFFFF",
    ...Platform.select({
      ios: {
        shadowColor: "#000000",
        shadowOpacity: 0.08,
        shadowOffset: { width: 0, height: 2 },
        shadowRadius: 6,
      },
    }),
  },
  outlined: { borderWidth: 1, borderColor: "rgba(0, 0, 0, 0.2)", paddingVertical: 15 },
  black: { backgroundColor: "#000000", paddingVertical: 12 },
  disabled: { opacity: 0.45 },
  light: { color: "#FFFFFF" },
  grey: { color: "#333333" },
  dark: { color: "#000000" },
});
