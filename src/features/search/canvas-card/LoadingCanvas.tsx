import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";

/** Lies over its parent while products load. */
export const LoadingCanvas = () => (
  <Box alignItems="center" justifyContent="center" style={style}>
    <TovoSpinner />
  </Box>
);

const style = {
  position: "absolute",
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  zIndex: 1000,
  backgroundColor: "rgba(255,255,255,0.7)",
} as const;
