import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

/** Makes white text readable at a picture's lower end. */
export const BottomGradient = ({ height = 200 }: { height?: number }) => (
  <LinearGradient
    colors={["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.4)", "rgba(0, 0, 0, 0.85)"]}
    locations={[0, 0.6, 1]}
    pointerEvents="none"
    style={[styles.gradient, { height }]}
  />
);

const styles = StyleSheet.create({ gradient: { position: "absolute", left: 0, right: 0, bottom: 0 } });
