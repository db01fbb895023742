import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";

/** Behind what lies on a film's upper end, whatever the film shows. */
export const VideoGradient = () => (
  <View pointerEvents="none" style={styles.band}>
    <LinearGradient colors={["rgba(0, 0, 0, 0.2)", "transparent"]} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  band: { position: "absolute", top: 0, left: 0, right: 0, height: 340 },
});
