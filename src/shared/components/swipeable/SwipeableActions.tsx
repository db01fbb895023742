import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from "react";
import { Platform } from "react-native";
import Swipeable, {
  type SwipeableMethods,
  SwipeDirection,
} from "react-native-gesture-handler/ReanimatedSwipeable";
import type { SharedValue } from "react-native-reanimated";
import { type RowAction, RowActionsContext } from "@/shared/components/accessibility/rowActions";
import { Box } from "@/shared/components/box/Box";
import { setActive, setInactive, useIsSwipedOpen } from "./activeSwipeables";
import { SwipeableOpener } from "./SwipeableOpener";
import { type Edge, SwipeableSide } from "./SwipeableSide";
import { scrollsWithPage } from "./scrollsWithPage";
import { SwipeableRowContext } from "./swipeableRow";

interface SwipeableActionsProps {
  /** Of the rows that share it, one at a time is open. */
  namespace: string;
  id: string;
  /** Rows of `SwipeActionButton`. A side without one cannot be opened. */
  leftNode?: ReactNode;
  rightNode?: ReactNode;
  children?: ReactNode;
}

/** A row that is swiped aside to show what can be done with it. A press on the open row closes it. */
export function SwipeableActions({ namespace, id, leftNode, rightNode, children }: SwipeableActionsProps) {
  const ref = useRef<SwipeableMethods>(null);
  const close = useCallback(() => ref.current?.close(), []);
  const isOpen = useIsSwipedOpen(namespace, id);
  const [openEdge, setOpenEdge] = useState<Edge>();
  const [actions, setActions] = useState<readonly RowAction[]>([]);
  const row = useMemo(
    () => ({
      close,
      offer(action: RowAction) {
        setActions((others) => [...others, action]);
        return () => setActions((all) => all.filter((other) => other !== action));
      },
    }),
    [close],
  );
  const [isOpenedByKey, setOpenedByKey] = useState(false);
  const opener = (edge: Edge) => {
    const isThisOpen = isOpen.value && openEdge === edge;
    const press = () => {
      if (isThisOpen) return close();
      setOpenedByKey(true);
      if (edge === "left") ref.current?.openLeft();
      else ref.current?.openRight();
    };
    return <SwipeableOpener edge={edge} isOpen={isThisOpen} onPress={press} />;
  };
  const side = (edge: Edge, buttons: ReactNode) => (_: unknown, translation: SharedValue<number>) =>
    buttons && (
      <SwipeableSide
        edge={edge}
        isOpen={isOpen.value && openEdge === edge}
        takesFocus={isOpenedByKey}
        translation={translation}
      >
        {buttons}
      </SwipeableSide>
    );

  // A list can reuse the row for another item, which begins closed.
  useEffect(
    () => () => {
      setInactive({ namespace, id });
      ref.current?.reset();
    },
    [namespace, id],
  );

  return (
    <SwipeableRowContext value={row}>
      <Swipeable
        {...scrollsWithPage}
        ref={ref}
        overshootLeft={false}
        overshootRight={false}
        // Shadows reach beyond the row.
        containerStyle={{ overflow: "visible" }}
        onSwipeableWillOpen={(direction) => {
          setOpenEdge(direction === SwipeDirection.RIGHT ? "left" : "right");
          setActive({ namespace, id, ref: { close } });
        }}
        // Not as it begins to close: a browser sends the click of the press that closed it later.
        onSwipeableClose={() => {
          setOpenedByKey(false);
          setInactive({ namespace, id });
        }}
        renderLeftActions={side("left", leftNode)}
        renderRightActions={side("right", rightNode)}
      >
        {/* Phones do this by themselves. In a browser the press would also reach what lies on the row. */}
        <Box pointerEvents={isOpen.value ? "box-only" : "auto"}>
          <RowActionsContext value={actions}>{children}</RowActionsContext>
          {Platform.OS === "web" && leftNode && opener("left")}
          {Platform.OS === "web" && rightNode && opener("right")}
        </Box>
      </Swipeable>
    </SwipeableRowContext>
  );
}
