import { Box } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

const colors = ["rgba(0, 0, 0, 0.6)", "rgba(0, 0, 0, 0.55)", "rgba(0, 0, 0, 0.3)", "transparent"] as const;
const locations = [0, 0.7, 0.88, 1] as const;
/** So far it reaches into the picture, in points: it is still dark behind the last line. */
const REACH = 48;

/** Fills its parent, behind what is white: then it can be read whatever the picture or film shows. */
export const Shade = ({ from }: { from: "top" | "bottom" }) => (
  <Box pointerEvents="none" style={[StyleSheet.absoluteFill, looks[from]]}>
    <LinearGradient colors={colors} locations={locations} style={StyleSheet.absoluteFill} />
  </Box>
);

const looks = StyleSheet.create({
  top: { bottom: -REACH },
  bottom: { top: -REACH, transform: [{ scaleY: -1 }] },
});
