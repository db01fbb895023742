import { effect, type ReadonlySignal, useComputed, useSignal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";

/**
 * A promotion as a page may show it above what can be pressed: one that comes late, or ends, waits until the user has
 * been elsewhere. What it says may change at any time.
 */
export function usePromotionInPlace<Promotion>(
  promotion: ReadonlySignal<Promotion | undefined>,
  isPageShown: ReadonlySignal<boolean>,
): ReadonlySignal<Promotion | undefined> {
  const isFocused = useScreenFocus();
  const { hasRoom } = useRoomAbove({ isThere: useComputed(() => !!promotion.value), isPageShown });
  const shown = useSignal(promotion.peek());
  useLayoutEffect(
    () =>
      effect(() => {
        const next = hasRoom.value ? promotion.value : undefined;
        if (next || !isFocused.value || !isPageShown.value) shown.value = next;
      }),
    [isFocused, hasRoom, isPageShown, promotion, shown],
  );
  return shown;
}
