import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { useIsAppActive } from "@/platform/appState";
import { useIsMiniInFront } from "./MiniInFront";

/** Whether the film whose turn it is plays: only where the shopper sees it. */
export function useIsPlaying(isCurrent: boolean) {
  const isInFront = useIsMiniInFront();
  const isScreenFocused = useIsScreenFocused();
  const isAppActive = useIsAppActive();
  return isCurrent && isInFront && isScreenFocused && isAppActive;
}
