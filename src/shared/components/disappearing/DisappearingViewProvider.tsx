import { type ReactNode, useMemo } from "react";
import { DisappearingManager, DisappearingViewContext } from "./DisappearingManager";
import { DisappearingView } from "./DisappearingView";

interface DisappearingViewProviderProps {
  /** What it shows, where a list reuses its rows. */
  itemId?: string;
  /** How far to the left it moves as it goes, in points. */
  slide?: number;
  children?: ReactNode | ((context: { manager: DisappearingManager }) => ReactNode);
}

/** Around an item that actions within it can remove, see `useDisappearingManager`. */
export function DisappearingViewProvider({ itemId, slide, children }: DisappearingViewProviderProps) {
  // One for each item: an action that still runs for the one before must not touch this one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  const manager = useMemo(() => new DisappearingManager(), [itemId]);
  const content = typeof children === "function" ? children({ manager }) : children;
  manager.setChildren(content);

  return (
    <DisappearingViewContext value={manager}>
      <DisappearingView ref={manager.ref} itemId={itemId} slide={slide}>
        {manager.children.value ?? content}
      </DisappearingView>
    </DisappearingViewContext>
  );
}
