import { type ReactNode, useState } from "react";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";

interface Props {
  /** There is something to put here. */
  isFilled: boolean;
  /** Points between this place and the next, which an empty one takes back. */
  spaceBelow?: number;
  children: ReactNode;
}

/**
 * A place that may be filled late. Once the user has seen it empty it stays so until they come back to the page: what
 * stands below would move from under a finger.
 */
export function UnseenPlace({ isFilled, spaceBelow = 0, children }: Props) {
  const isFocused = useIsScreenFocused();
  const [isSeenEmpty, setSeenEmpty] = useState(false);
  const [isOpen, setOpen] = useState(isFilled);
  if (isSeenEmpty && !isFocused) setSeenEmpty(false);
  if (isFilled && !isOpen && !isSeenEmpty) setOpen(true);
  if (isOpen) return children;
  return (
    <IntersectionObserver
      active={isFocused}
      onEnter={() => setSeenEmpty(true)}
      // What has no height is never seen.
      style={{ height: 1, marginBottom: -1 - spaceBelow }}
    />
  );
}
