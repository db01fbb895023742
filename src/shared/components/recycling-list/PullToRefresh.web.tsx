import { useEffect, useRef, useState } from "react";
import type { HostInstance } from "react-native";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import type { PullToRefreshProps } from "./types";
import { usePulledRefresh } from "./usePulledRefresh";

/** Points. */
const FAR_ENOUGH = 90;
const SPACE_ABOVE = 24;

/** The browser has no such control. Here a finger that pulls the list down from its top refreshes it. */
export function PullToRefresh({ color, topOffset = 0, ...list }: PullToRefreshProps) {
  const { refreshing, onRefresh } = usePulledRefresh(list);
  const place = useRef<HostInstance>(null);
  const [pulled, setPulled] = useState(0);
  const { send } = useActions(() => ({ refresh: onRefresh }));

  useEffect(() => {
    const scroller = (place.current as unknown as HTMLElement).parentElement;
    if (!scroller) return;
    let start: Touch | undefined;
    let distance = 0;
    const listeners = {
      touchstart: ({ touches }: TouchEvent) => {
        start = scroller.scrollTop <= 0 ? touches[0] : undefined;
      },
      touchmove: ({ touches: [touch] }: TouchEvent) => {
        if (!start || !touch) return;
        const isSideways = Math.abs(touch.clientX - start.clientX) > Math.abs(touch.clientY - start.clientY);
        distance = isSideways ? 0 : Math.min(Math.max(touch.clientY - start.clientY, 0), FAR_ENOUGH);
        setPulled(distance);
      },
      touchend: () => {
        if (distance === FAR_ENOUGH) send.refresh();
        distance = 0;
        setPulled(0);
      },
    };
    for (const [name, listener] of Object.entries(listeners)) {
      scroller.addEventListener(name, listener as EventListener, { passive: true });
    }
    return () => {
      for (const [name, listener] of Object.entries(listeners)) {
        scroller.removeEventListener(name, listener as EventListener);
      }
    };
  }, [send]);

  const share = refreshing ? 1 : pulled / FAR_ENOUGH;
  return (
    <Box ref={place} height={0} zIndex={1}>
      {share > 0 && (
        <Box
          position="absolute"
          alignSelf="center"
          padding="space-8"
          borderRadius="radius-max"
          backgroundColor="bg-fill"
          top={topOffset + SPACE_ABOVE * share}
          opacity={share}
        >
          <TovoSpinner color={color} />
        </Box>
      )}
    </Box>
  );
}
