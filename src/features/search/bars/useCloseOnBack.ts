import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { useActions } from "@/core/state/hooks";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";

/** For what lies over a screen while the user types: the phone's back button closes it, and not the screen. */
export function useCloseOnBack(isOpen: boolean, close: () => void) {
  const isScreenFocused = useIsScreenFocused();
  const { send } = useActions(() => ({
    goBack() {
      const isOnTop = isOpen && isScreenFocused;
      if (isOnTop) close();
      return isOnTop;
    },
  }));
  useBackHandler(send.goBack);
}
