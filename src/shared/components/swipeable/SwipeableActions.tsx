import { type ReactNode, useCallback, useEffect, useRef } from "react";
import Swipeable, { type SwipeableMethods } from "react-native-gesture-handler/ReanimatedSwipeable";
import { setActive, setInactive } from "./activeSwipeables";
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

/** A row that is swiped aside to show what can be done with it. */
export function SwipeableActions({ namespace, id, leftNode, rightNode, children }: SwipeableActionsProps) {
  const ref = useRef<SwipeableMethods>(null);
  const close = useCallback(() => ref.current?.close(), []);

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
        onSwipeableWillClose={() => setInactive({ namespace, id })}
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
        {children}
      </Swipeable>
    </CloseSwipeableContext>
  );
}
