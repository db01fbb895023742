import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";

/** What the bar has room for. */
const MAX_SCALE = 1.4;

/** In the middle of a button: grows an icon, and the badge over it, with the user's text size. */
export function GrowingIcon({ children }: { children: ReactNode }) {
  const scale = Math.max(1, useAccessibleSize(1, MAX_SCALE));
  return (
    <Box
      flex={1}
      alignSelf="stretch"
      alignItems="center"
      justifyContent="center"
      style={{ transform: [{ scale }] }}
    >
      {children}
    </Box>
  );
}
