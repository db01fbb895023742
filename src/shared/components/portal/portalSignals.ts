import { type Signal, signal } from "@preact/signals-react";
import type { ReactNode } from "react";

/** Covers the whole app: for confetti. */
export const OUTER_CONTAINER = "outerContainer";

const contents = new Map<string, Signal<ReactNode>>();

/** What stands at a destination now; made when first asked for, and kept as long as the app runs. */
export function getPortalSignal(name: string) {
  let content = contents.get(name);
  if (!content) {
    content = signal<ReactNode>(null);
    contents.set(name, content);
  }
  return content;
}
