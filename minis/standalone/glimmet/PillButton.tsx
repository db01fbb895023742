import { Icon, type IconName, Text, Touchable } from "@app/minis-sdk";
import { Platform, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

const labels = {
  white: { fontSize: 18, fontWeight: "400", color: "#333333" },
  clear: { fontSize: 18, fontWeight: "700", color: "#000000" },
  black: { fontSize: 16, fontWeight: "500", color: "#FFFFFF" },
  outlined: { fontSize: 16, fontWeight: "500", color: "#000000" },
} as const;

interface Props {
  text: string;
  icon?: IconName;
  /** The first two are the home screen's. */
  variant: keyof typeof labels;
  onPress: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A button with round ends, as wide as its place. */
export function PillButton({ text, icon, variant, onPress, accessibilityLabel = text, style }: Props) {
  const { color, ...label } = labels[variant];
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.pill, styles[variant], style]}
    >
      {icon && <Icon name={icon} size="s" color="text-fixed-dark" />}
      <Text textAlign="center" flexShrink={1} lineHeight={22} {...label} style={{ color }}>
        {text}
      </Text>
    </Touchable>
  );
}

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
  clear: { borderWidth: 1, borderColor: "rgba(0, 0, 0, 0.2)", paddingVertical: 15 },
  black: { backgroundColor: "#000000", paddingVertical: 12 },
  outlined: { borderWidth: 1, borderColor: "#E0E0E0" },
});
