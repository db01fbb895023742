import { type ReactNode, useCallback, useMemo, useState } from "react";
import { useFocusAgain, useInert } from "@/platform/coverage";
import { Box } from "@/shared/components/box/Box";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { BlockingOverlayContext } from "./useBlockingOverlay";

export function BlockingOverlayProvider({ children }: { children: ReactNode }) {
  const [{ visible, loadingSpinner }, setState] = useState({ visible: false, loadingSpinner: false });

  const overlay = useMemo(
    () => ({
      overlayVisible: visible,
      showBlockingOverlay: ({ loadingSpinner = false } = {}) => setState({ visible: true, loadingSpinner }),
      hideBlockingOverlay: () => setState((state) => ({ ...state, visible: false })),
    }),
    [visible],
  );
  // A new function each time it shows, so that it is asked before open sheets and the navigator.
  useBackHandler(useCallback(() => visible, [visible]));
  // Keys would otherwise go on pressing what lies below.
  const inertRef = useInert(visible);
  useFocusAgain(!visible);

  return (
    <BlockingOverlayContext value={overlay}>
      {visible && (
        <OverlayView style={{ zIndex: 100 }}>
          {loadingSpinner ? (
            <FullscreenSpinner style={{ backgroundColor: "rgba(0,0,0,0.2)" }} />
          ) : (
            <Box testID="shim" flex={1} />
          )}
        </OverlayView>
      )}
      <Box ref={inertRef} flex={1}>
        {children}
      </Box>
    </BlockingOverlayContext>
  );
}
