import type { ReactNode } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Box } from "@/shared/components/box/Box";
import { Spacing } from "@/shared/components/theme/sizes";

/** Below what scrolls: holds what is always at hand, clear of the phone's bottom edge. */
export function BottomPinned({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      paddingHorizontal="screen-margin"
      borderTopWidth={1}
      borderColor="border-secondary"
      backgroundColor="bg-fill"
      style={{ paddingBottom: bottom + Spacing["space-12"] }}
    >
      {children}
    </Box>
  );
}
