import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

/** Behind what lies on a film's ends, so that it can be read whatever the film shows. */
export const VideoGradient = () => (
  <>
    <LinearGradient
      pointerEvents="none"
      colors={["rgba(0, 0, 0, 0.2)", "transparent"]}
      style={[styles.band, { top: 0 }]}
    />
    <LinearGradient
      pointerEvents="none"
      colors={["transparent", "rgba(0, 0, 0, 0.5)"]}
      style={[styles.band, { bottom: 0 }]}
    />
  </>
);

const styles = StyleSheet.create({ band: { position: "absolute", left: 0, right: 0, height: 340 } });
