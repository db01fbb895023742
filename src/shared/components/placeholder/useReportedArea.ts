import { type RefObject, useEffect } from "react";
import type { HostInstance } from "react-native";
import { useConst } from "@/core/state/hooks";
import { usePlaceholderAccumulator } from "@/observability/placeholderContext";
import { randomUUID } from "@/platform/random";
import { visibleArea } from "@/platform/visibility/watchByMeasuring";
import { watchVisibility } from "@/platform/visibility/watchVisibility";

const THRESHOLD = 0.1;

/** Tells the screen how much of a placeholder the user sees. */
export function useReportedArea(view: RefObject<HostInstance | null>) {
  const { reportVisibleArea, dead } = usePlaceholderAccumulator();
  const id = useConst(randomUUID);

  useEffect(() => {
    const box = view.current;
    if (dead || !box) return;
    let isGone = false;
    const stop = watchVisibility(box, THRESHOLD, () => {
      box.measureInWindow((...rectangle) => {
        if (!isGone) reportVisibleArea(id, visibleArea(...rectangle));
      });
    });
    return () => {
      isGone = true;
      stop();
      reportVisibleArea(id, { width: 0, height: 0 });
    };
  }, [view, id, dead, reportVisibleArea]);
}
