import { Platform, StyleSheet } from "react-native";

/** On larger screens a result stands in the middle. */
export const MAX_WIDTH = 600;

/** Glimmet is as light in a dark app: it has colours of its own. */
export const colors = {
  ink: "#1A1A1A",
  soft: "#555555",
  page: "#F2EBFF",
  line: "#E0E0E0",
  faint: "#F5F5F5",
} as const;

export const looks = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  whitePage: { flex: 1, backgroundColor: "#FFFFFF" },
  center: { flex: 1, alignItems: "center", justifyContent: "center", padding: 40, gap: 16 },
  /** Of the cards of a result. */
  card: {
    backgroundColor: "#FFFFFF",
    borderRadius: 24,
    borderWidth: 1,
    borderColor: "rgba(240, 240, 240, 0.9)",
    marginHorizontal: 8,
    ...Platform.select({
      ios: {
        shadowColor: "#000000",
        shadowOpacity: 0.12,
        shadowOffset: { width: 0, height: 4 },
        shadowRadius: 8,
      },
    }),
  },
  ink: { color: colors.ink },
  soft: { color: colors.soft },
});
