/*
 * Renders a labelled button in one of three looks. The two dark ones are drawn here as a pill;
 * "primary" is handed to ThemeButton with a fixed size, and only label and onPress go with it.
 */
import { Text, Touchable } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";
import { ThemeButton } from "../ThemeButton";

/**
 * The keys are also the names of the variants drawn here: a colour added to this object is a new
 * variant at once.
 */
const backgrounds = { default: "#323232", secondary: "#000000" } as const;

interface Props {
  label: string;
  onPress: () => void;
  /** "primary" leads on. */
  variant?: keyof typeof backgrounds | "primary";
  /** Not for "primary". */
  disabled?: boolean;
}

/** A pill of the bars below the canvas. */
export const ActionButton = ({ label, onPress, variant = "default", disabled = false }: Props) =>
  variant === "primary" ? (
    <ThemeButton label={label} onPress={onPress} width={96} height={44} />
  ) : (
    <Touchable
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: backgrounds[variant] }, disabled && styles.disabled]}
    >
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  );

/**
 * Minimums, not fixed sizes: a longer label widens the pill, while the 44 matches the height of
 * the primary button beside it.
 */
const styles = StyleSheet.create({
  pill: {
    minWidth: 80,
    minHeight: 44,
    padding: 12,
    borderRadius: 40,
    alignItems: "center",
    justifyContent: "center",
  },
  disabled: { opacity: 0.5 },
  label: { color: "#ffffff", fontSize: 16, fontWeight: "600" },
});
