import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";

/** All cards of a carousel are as high as the highest. */
export const CarouselItemView = ({ width, children }: { width: number; children: ReactNode }) => (
  <Box width={width} flexGrow={1}>
    {children}
  </Box>
);
