import { Text } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";

/** Above what a sheet of a board has. */
export const SheetTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    marginTop: 8,
    color: "#000000",
    fontSize: 20,
    fontWeight: "400",
    letterSpacing: 0.15,
    lineHeight: 28,
  },
});
