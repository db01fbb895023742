import { Box } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

// Dark as far as the text reaches, or white film would swallow it, and no edge where it ends.
const colors = ["rgba(0, 0, 0, 0.6)", "rgba(0, 0, 0, 0.5)", "rgba(0, 0, 0, 0.25)", "transparent"] as const;
const locations = [0, 0.6, 0.85, 1] as const;
const UP = { start: { x: 0.5, y: 1 }, end: { x: 0.5, y: 0 } };

/** Fills its parent, behind what is white: then it can be read whatever the picture or film shows. */
export const Shade = ({ from }: { from: "top" | "bottom" }) => (
  <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
    <LinearGradient
      colors={colors}
      locations={locations}
      {...(from === "bottom" && UP)}
      style={StyleSheet.absoluteFill}
    />
  </Box>
);
