import { Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";

/** Which of several a card or step is. */
export const RoundNumber = ({ value }: { value: number }) => (
  <View style={styles.circle}>
    <Text
      maxFontSizeMultiplier={1.2}
      fontSize={16}
      lineHeight={20}
      fontWeight="bold"
      color="text-fixed-light"
    >
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#000000",
  },
});
