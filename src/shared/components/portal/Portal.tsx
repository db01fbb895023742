import { type ReactNode, useLayoutEffect } from "react";
import { getPortalSignal } from "./portalSignals";

/**
 * Draws its children at the `PortalDestination` of that name, where they take no touches. Of several into one
 * destination, the last that rendered is shown.
 */
export function Portal({ into, children }: { into: string; children?: ReactNode }) {
  useLayoutEffect(() => {
    getPortalSignal(into).value = children;
  });
  // Only when it goes: emptied between two renders, the content would start anew.
  useLayoutEffect(
    () => () => {
      getPortalSignal(into).value = null;
    },
    [into],
  );
  return null;
}
