import { StyleSheet } from "react-native";
import { BlurOverlay } from "@/shared/components/glass/BlurOverlay";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";

export type TimerBackdrop = "blur" | "gradient";

const COLORS = ["hsla(352, 65%, 15%, 1)", "hsla(343, 68%, 31%, 1)", "hsla(352, 65%, 15%, 1)"];

/** Fills the pill that it is in. */
export const TimerBackdropView = ({ kind }: { kind: TimerBackdrop }) =>
  kind === "gradient" ? (
    <LinearGradient colors={COLORS} end={{ x: 1, y: 1 }} style={StyleSheet.absoluteFill} />
  ) : (
    <BlurOverlay isBlurred blurAmount={5} blurType="transparent" />
  );
