import { Box, type BoxProps } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";

/** Fills its container while everything in it is loading. */
export const FullscreenSpinner = ({ style, ...props }: BoxProps) => (
  <Box {...props} style={[style, { flex: 1, alignItems: "center", justifyContent: "center" }]}>
    <TovoSpinner size="xl" />
  </Box>
);
