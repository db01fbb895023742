import { createContext, useContext } from "react";

interface BlockingOverlay {
  overlayVisible: boolean;
  showBlockingOverlay: (options?: { loadingSpinner?: boolean }) => void;
  hideBlockingOverlay: () => void;
}

export const BlockingOverlayContext = createContext<BlockingOverlay>({
  overlayVisible: false,
  showBlockingOverlay: () => undefined,
  hideBlockingOverlay: () => undefined,
});

/** Freezes the whole app while something runs that must not be disturbed. */
export const useBlockingOverlay = () => useContext(BlockingOverlayContext);
