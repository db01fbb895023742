import { computed, effect } from "@preact/signals-react";
import { type ReactNode, useEffect, useMemo, useRef } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { useScreenFocus } from "@/core/currentPage/useScreenFocus";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
import { useTrackedIds } from "./VirtualizedTrackingProvider";

/** The fraction of the view that must be on the screen. */
const VISIBLE_THRESHOLD = { "any-visible": 0, "half-visible": 0.5, "fully-visible": 1 };

interface Props<Data> {
  /** Reports once in its `VirtualizedTrackingProvider`. */
  id: string;
  onImpression?: (eventData: Data) => void;
  eventData?: Data;
  /** How long the view must stay on the screen, in milliseconds. */
  minimumViewTime?: number;
  threshold?: keyof typeof VISIBLE_THRESHOLD | number;
  /**
   * Whether the id may report again when the user comes back to the screen. Unless it is said here, it may in a
   * `VirtualizedTrackingProvider`, and not outside.
   */
  resetImpressionOnNavigationBlur?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Reports once that the user has seen what it holds. */
export function TrackingPixel<Data = undefined>({
  id,
  onImpression,
  eventData,
  minimumViewTime = 0,
  threshold = "half-visible",
  resetImpressionOnNavigationBlur,
  style,
  children,
}: Props<Data>) {
  const trackedIds = useTrackedIds(resetImpressionOnNavigationBlur === false ? "onScreen" : "inPageView");
  const isFocused = useScreenFocus();
  // It stands in every card: nothing is drawn anew when the user leaves the page, comes back, or has seen the card.
  const isWatched = useMemo(
    () => computed(() => isFocused.value && !trackedIds.value.has(id)),
    [isFocused, trackedIds, id],
  );
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!resetImpressionOnNavigationBlur) return;
    return effect(() => {
      if (!isFocused.value) trackedIds.value = new Set([...trackedIds.peek()].filter((each) => each !== id));
    });
  }, [isFocused, resetImpressionOnNavigationBlur, trackedIds, id]);

  const report = () => {
    // While this one waited, another pixel may have reported the same id.
    if (trackedIds.peek().has(id)) return;
    trackedIds.value = new Set(trackedIds.peek()).add(id);
    onImpression?.(eventData as Data);
  };

  return (
    <IntersectionObserver
      active={isWatched}
      subject={id}
      visibleThreshold={typeof threshold === "number" ? threshold : VISIBLE_THRESHOLD[threshold]}
      onEnter={() => {
        if (minimumViewTime > 0) pending.current = setTimeout(report, minimumViewTime);
        else report();
      }}
      onLeave={() => clearTimeout(pending.current)}
      style={style}
    >
      {children}
    </IntersectionObserver>
  );
}
