import { Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { colors, looks } from "../look";

/** Names the cards from this one on, at the top of the first. */
export const SectionTitle = ({ children }: { children: string }) => (
  <View style={styles.section}>
    <Text
      accessibilityRole="header"
      variant="bodyLargeBold"
      textAlign="center"
      fontSize={20}
      lineHeight={26}
      style={looks.ink}
    >
      {children}
    </Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 14, marginBottom: 14 },
  line: { height: 1, marginHorizontal: 24, backgroundColor: colors.line },
});
