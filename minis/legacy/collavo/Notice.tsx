import { Button, Text } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";

interface Props {
  text: string;
  buttonText: string;
  onPress: () => void;
}

/** In place of what isn't there, with a way on. */
export const Notice = ({ text, buttonText, onPress }: Props) => (
  <View style={styles.notice}>
    <Text variant="bodyLarge" textAlign="center" style={styles.text}>
      {text}
    </Text>
    <Button text={buttonText} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: "center", gap: 16, padding: 32 },
  text: { color: "#ffffff" },
});
