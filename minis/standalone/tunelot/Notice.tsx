import { Button, type ButtonVariant, Text } from "@app/minis-sdk";
import { ScrollView, StyleSheet } from "react-native";

interface Props {
  message: string;
  /** What the button says. */
  action: string;
  onPress: () => void;
  /** On the mini's own dark screens. */
  isOnDark?: boolean;
}

/** In place of what can't be shown, with a way on. */
export function Notice({ message, action, onPress, isOnDark = false }: Props) {
  const variant: ButtonVariant = isOnDark ? "primary-subdued" : "primary";
  return (
    <ScrollView contentContainerStyle={styles.notice} alwaysBounceVertical={false}>
      <Text textAlign="center" color={isOnDark ? "text-fixed-light" : "text-fixed-dark"}>
        {message}
      </Text>
      <Button text={action} variant={variant} size="l" onPress={onPress} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 20, padding: 32 },
});
