import { type RefObject, useEffect } from "react";
import type { HostInstance } from "react-native";

const scrolls = (overflow: string) => overflow === "auto" || overflow === "scroll";

function canScroll(view: Element) {
  const { overflowX, overflowY } = getComputedStyle(view);
  return (
    (scrolls(overflowY) && view.scrollHeight > view.clientHeight) ||
    (scrolls(overflowX) && view.scrollWidth > view.clientWidth)
  );
}

/** Browsers take every finger on a scroll view for their own, also where it has nothing to scroll. */
export function useDragOverStillContent(modal: RefObject<HostInstance | null>) {
  useEffect(() => {
    const area = modal.current as unknown as HTMLElement | null;
    let isStill = false;
    const look = ({ target }: TouchEvent) => {
      let view = target as Element | null;
      while (view && view !== area && !canScroll(view)) view = view.parentElement;
      isStill = view === area;
    };
    const keepFromBrowser = (event: TouchEvent) => {
      // Two fingers enlarge the page, and then one moves it: else what lies beside the screen is out of reach.
      if (event.touches.length > 1 || (visualViewport?.scale ?? 1) > 1) return;
      if (isStill && event.cancelable) event.preventDefault();
    };
    // Once for each finger: every move would measure all that lies around it.
    area?.addEventListener("touchstart", look, { passive: true });
    area?.addEventListener("touchmove", keepFromBrowser, { passive: false });
    return () => {
      area?.removeEventListener("touchstart", look);
      area?.removeEventListener("touchmove", keepFromBrowser);
    };
  }, [modal]);
}
