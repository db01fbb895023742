import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";

interface WithZIndexProps {
  zIndex?: number;
  children?: ReactNode;
}

export const WithZIndex = ({ zIndex, children }: WithZIndexProps) =>
  zIndex === undefined ? (
    children
  ) : (
    <Box testID="z-index-wrapper" zIndex={zIndex}>
      {children}
    </Box>
  );
