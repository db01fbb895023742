import { Icon, impact, Touchable } from "@app/minis-legacy-sdk";
import { StyleSheet } from "react-native";
import { Glass } from "./Glass";
import { useAppNavigation } from "./useAppNavigation";

/** One screen back. */
export function BackButton() {
  const navigation = useAppNavigation();
  function goBack() {
    impact("light");
    navigation.goBack();
  }
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel="Back"
      hitSlop={4}
      onPress={goBack}
      style={styles.button}
    >
      <Glass blurType="light" blurAmount={1} style={styles.glass}>
        <Icon name="back" size="xs" color="opaque-white" />
      </Glass>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: "flex-start" },
  glass: { width: 36, height: 36, borderRadius: 18, alignItems: "center", justifyContent: "center" },
});
