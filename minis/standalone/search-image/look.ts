import { StyleSheet } from "react-native";

export const colors = {
  page: "#121212",
  card: "#000000",
  row: "#242424",
  white: "#FFFFFF",
  soft: "rgba(255, 255, 255, 0.5)",
  glass: "rgba(128, 128, 128, 0.45)",
} as const;

export const looks = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  white: { color: colors.white },
  soft: { color: colors.soft },
});
