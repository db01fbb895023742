import type { ReactNode } from "react";
import { Platform } from "react-native";
import { Box } from "@/shared/components/box/Box";

/** Around a row that takes presses: on iOS the swipe that goes back begins at its edge, and must not open it. */
export const FlatListItemSafeWrapper = ({ children }: { children: ReactNode }) => (
  <Box>
    {children}
    {Platform.OS === "ios" && <Box position="absolute" left={0} top={0} bottom={0} width={16} />}
  </Box>
);
