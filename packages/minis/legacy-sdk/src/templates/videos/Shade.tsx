import { Box } from "@app/minis-sdk";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

const DARK = "rgba(0, 0, 0, 0.4)";

/** Fills its parent, behind what is white: then it can be read whatever the picture or film shows. */
export const Shade = ({ from }: { from: "top" | "bottom" }) => (
  <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
    <LinearGradient
      colors={from === "top" ? [DARK, "transparent"] : ["transparent", DARK]}
      style={StyleSheet.absoluteFill}
    />
  </Box>
);
