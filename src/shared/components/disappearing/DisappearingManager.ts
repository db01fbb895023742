import { signal } from "@preact/signals-react";
import { createContext, createRef, type ReactNode, useContext } from "react";
import type { DisappearingViewHandle } from "./DisappearingView";

/** Lets what a view holds go while its data already changes: it keeps the look that the user acted on. */
export class DisappearingManager {
  readonly ref = createRef<DisappearingViewHandle>();
  /** What stands in the place of the current content. */
  readonly children = signal<ReactNode>(undefined);
  private lastChildren: ReactNode;

  setChildren(content: ReactNode) {
    this.lastChildren = content;
  }
  freeze() {
    this.children.value = this.lastChildren;
  }
  unfreeze() {
    this.children.value = undefined;
  }
  async disappear(after?: () => void) {
    await this.ref.current?.disappear();
    after?.();
  }
}

export const DisappearingViewContext = createContext<DisappearingManager | undefined>(undefined);

/** Of the disappearing view around the caller. */
export const useDisappearingManager = () => useContext(DisappearingViewContext);
