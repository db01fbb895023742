import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { FrostedGradient } from "@/shared/components/gradient/FrostedGradient";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";
import { statusBarHeight } from "@/shared/components/layout/statusBarHeight";

interface Props {
  /** Points; default 136. */
  height?: number;
  /** Darkest at its lower end. */
  inverted?: boolean;
  /** Lies at its parent's lower edge. */
  alignBottom?: boolean;
}

const COLORS = ["rgba(0, 0, 0, 0.7)", "rgba(0, 0, 0, 0.5)", "rgba(0, 0, 0, 0)"];
const INVERTED_COLORS = [...COLORS].reverse();

/** Darkens an edge of its parent, so that light text can be read there. Touches go through it. */
export const CanvasGradient = ({ height = 136, inverted = false, alignBottom = false }: Props) => (
  <Box
    position="absolute"
    left={0}
    right={0}
    height={height}
    zIndex={100}
    pointerEvents="none"
    {...(alignBottom ? { bottom: 0 } : { top: 0 })}
  >
    <FrostedGradient tint="dark" intensity={0} veil="bg-fill-fixed-dark">
      <LinearGradient
        colors={inverted ? INVERTED_COLORS : COLORS}
        locations={[0, 0.5, 1]}
        start={{ x: 0.5, y: statusBarHeight / HEADER_HEIGHT_WITH_STATUSBAR }}
        end={{ x: 0.5, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
    </FrostedGradient>
  </Box>
);
