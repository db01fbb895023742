import { signal } from "@preact/signals-react";
import { useLayoutEffect } from "react";

export const isCoveredByOther = signal(false);

/** For what covers all screens and is no modal: while it is drawn, they are neither read aloud nor reached by the tab key. */
export function useCoverScreens() {
  useLayoutEffect(() => {
    isCoveredByOther.value = true;
    return () => {
      isCoveredByOther.value = false;
    };
  }, []);
}
