import { BlurView } from "expo-blur";
import { Platform, StyleSheet, View } from "react-native";

const isBlurred = Platform.OS === "ios";

/** Fills a floating pill, so that its light text can be read over any product. */
export const FrostedBackground = () => (
  <View style={[StyleSheet.absoluteFill, styles.clipped]}>
    {isBlurred && <BlurView tint="light" intensity={20} style={StyleSheet.absoluteFill} />}
    {!isBlurred && <View style={[StyleSheet.absoluteFill, styles.dark]} />}
    <View style={[StyleSheet.absoluteFill, isBlurred ? styles.tintOfBlur : styles.tint]} />
  </View>
);

const styles = StyleSheet.create({
  clipped: { overflow: "hidden", borderRadius: 999 },
  dark: { backgroundColor: "rgba(0, 0, 0, 0.9)" },
  tint: { backgroundColor: "rgba(255, 255, 255, 0.2)" },
  tintOfBlur: { backgroundColor: "rgba(40, 40, 40, 0.25)" },
});
