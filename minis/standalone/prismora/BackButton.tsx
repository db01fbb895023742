import { IconButton, useSafeAreaInsets } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";

interface Props {
  onPress: () => void;
}

/** In the upper left corner of a screen without a safe area. */
export function BackButton({ onPress }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.corner, { top: top + 12 }]}>
      <IconButton name="back" size="s" variant="overlay" accessibilityLabel="Back" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ corner: { position: "absolute", left: 16 } });
