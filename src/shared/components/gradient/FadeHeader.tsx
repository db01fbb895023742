import { Box } from "@/shared/components/box/Box";
import { statusBarHeight } from "@/shared/components/layout/statusBarHeight";
import { HeaderGradient } from "./HeaderGradient";

/** Lies over a screen without a header, so that what scrolls fades out under the status bar. */
export const FadeHeader = () => (
  <Box
    position="absolute"
    top={0}
    left={0}
    right={0}
    zIndex={999}
    pointerEvents="none"
    style={{ height: statusBarHeight + 10 }}
  >
    <HeaderGradient />
  </Box>
);
