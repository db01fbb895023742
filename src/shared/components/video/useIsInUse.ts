import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { useIsAppActive } from "@/platform/appState";

/** Whether the user can see the screen, for what should not play on without them. */
export function useIsInUse() {
  const isAppActive = useIsAppActive();
  return useIsScreenFocused() && isAppActive;
}
