import type { ReactNode } from "react";
import { useIsScreenFocused } from "@/core/currentPage/useIsScreenFocused";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";

interface Props {
  children?: ReactNode;
  onVisible: (isVisible: boolean) => void;
  /** The fraction that must be on the screen. */
  visibleThreshold: number;
}

/** Tells whether its content can be seen, while its screen is the one on top. */
export function Visible({ children, onVisible, visibleThreshold }: Props) {
  const isFocused = useIsScreenFocused();
  return (
    <IntersectionObserver
      active={isFocused}
      visibleThreshold={visibleThreshold}
      onEnter={() => onVisible(true)}
      // Content that another screen covers has not been scrolled away.
      onLeave={() => isFocused && onVisible(false)}
    >
      {children}
    </IntersectionObserver>
  );
}
