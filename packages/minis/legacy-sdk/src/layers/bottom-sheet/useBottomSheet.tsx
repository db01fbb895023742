import type { ReadonlySignal } from "@preact/signals-react";
import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { useActions, useConst } from "@/core/state/hooks";
import { useLive } from "../useLive";
import { type BottomSheetProps, BottomSheetView, type ShownSheet } from "./BottomSheetView";
import { BOTTOMSHEET_MAX_Y_OFFSET, type SnapPoints, useSnapPoints } from "./snapPoints";

export interface BottomSheetSettings extends Pick<ShownSheet, "variant" | "headerText" | "onDismiss"> {
  /** Default: the top of its area, and a quarter of the screen below. */
  snapPoints?: Partial<SnapPoints>;
}

interface CoreSettings<Body> extends BottomSheetSettings {
  /** Without animation. */
  scrollToTop: (body: Body | null) => void;
}

const drawing = (shown: ReadonlySignal<ShownSheet>) => (props: BottomSheetProps) => (
  <BottomSheetView {...props} shown={shown} />
);

/**
 * A sheet that is dragged between two places and away. It is there while its owner draws `BottomSheet`, last in the
 * screen. The body in it takes `scrollRef`, and `onScroll` also for the beginning of a drag.
 */
export function useBottomSheet<Body>({ scrollToTop, snapPoints, ...look }: CoreSettings<Body>) {
  const places = useSnapPoints(snapPoints);
  const scrollRef = useRef<Body>(null);
  const panYPosition = useSharedValue(BOTTOMSHEET_MAX_Y_OFFSET);
  const scrollY = useSharedValue(0);
  const { send } = useActions(() => ({
    scroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrollY.set(nativeEvent.contentOffset.y),
    scrollToTop: () => scrollToTop(scrollRef.current),
  }));
  const shown = useLive<ShownSheet>({
    ...look,
    snapPoints: places,
    panYPosition,
    scrollY,
    scrollToTop: send.scrollToTop,
  });
  const BottomSheet = useConst(() => drawing(shown));
  return { BottomSheet, scrollRef, onScroll: send.scroll, snapPoints: places, panYPosition, scrollY };
}
