import { Box } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

const black = (opacity: number) => `rgba(0, 0, 0, ${opacity})`;
// A straight gradient would end in an edge.
const colors = [black(0.6), black(0.52), black(0.36), black(0.12), "transparent"] as const;
const locations = [0, 0.5, 0.7, 0.88, 1] as const;

/** Fills its parent, behind what is white: then it can be read whatever the picture or film shows. */
export const Shade = ({ from }: { from: "top" | "bottom" }) => (
  <Box pointerEvents="none" style={[StyleSheet.absoluteFill, looks[from]]}>
    <LinearGradient colors={colors} locations={locations} style={StyleSheet.absoluteFill} />
  </Box>
);

// It reaches further into the picture than its parent, and is still dark behind the last line.
const looks = StyleSheet.create({
  top: { bottom: -40 },
  bottom: { top: -96, transform: [{ scaleY: -1 }] },
});
