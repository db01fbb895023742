import { type ReactNode, useCallback, useEffect, useRef } from "react";
import Swipeable, { type SwipeableMethods } from "react-native-gesture-handler/ReanimatedSwipeable";
import { Box } from "@/shared/components/box/Box";
import { setActive, setInactive, useIsSwipedOpen } from "./activeSwipeables";
import { CloseSwipeableContext } from "./closeSwipeableContext";
import { SwipeableSide } from "./SwipeableSide";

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

  // A list can reuse the row for another item, which begins closed.
  useEffect(
    () => () => {
      setInactive({ namespace, id });
      ref.current?.reset();
    },
    [namespace, id],
  );

  return (
    <CloseSwipeableContext value={close}>
      <Swipeable
        ref={ref}
        overshootLeft={false}
        overshootRight={false}
        // Shadows reach beyond the row.
        containerStyle={{ overflow: "visible" }}
        onSwipeableWillOpen={() => setActive({ namespace, id, ref: { close } })}
        // Not as it begins to close: a browser sends the click of the press that closed it later.
        onSwipeableClose={() => setInactive({ namespace, id })}
        renderLeftActions={(_, translation) =>
          leftNode && (
            <SwipeableSide edge="left" translation={translation}>
              {leftNode}
            </SwipeableSide>
          )
        }
        renderRightActions={(_, translation) =>
          rightNode && (
            <SwipeableSide edge="right" translation={translation}>
              {rightNode}
            </SwipeableSide>
          )
        }
      >
        {/* Phones do this by themselves. In a browser the press would also reach what lies on the row. */}
        <Box pointerEvents={isOpen.value ? "box-only" : "auto"}>{children}</Box>
      </Swipeable>
    </CloseSwipeableContext>
  );
}
