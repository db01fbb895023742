import { IconButton, useSafeAreaInsets } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "./useAppNavigation";

/** In the upper left corner of a dark screen. */
export function BackButton() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.corner, { top: top + 12 }]}>
      <IconButton
        name="back"
        size="s"
        variant="overlay"
        accessibilityLabel="Back"
        onPress={() => navigation.goBack()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ corner: { position: "absolute", left: 16 } });
