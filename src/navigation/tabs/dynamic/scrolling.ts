import {
  ANIMATION_STATE_COLLAPSED,
  ANIMATION_STATE_EXPANDED,
  COLLAPSED_SCALE,
  EXPANDED_SCALE,
  SCROLL_THRESHOLD_TO_START_COLLAPSE,
} from "../constants";

/** How far the page has scrolled in one direction: 1 is down, -1 up. */
interface ScrollRun {
  distance: number;
  direction: number;
}

export const NO_RUN: ScrollRun = { distance: 0, direction: 0 };

interface Answer {
  run: ScrollRun;
  /** The bar shrinks a little before it collapses. Absent where it stays as it is. */
  scale?: number;
  turn?: "collapse" | "expand";
}

const AT_TOP = 5;
/** Longer steps are no finger's, such as the way back to the top. */
const JUMP = 500;

/** What the bar does when the page scrolls from one position to another. */
export function answerToScroll(
  run: ScrollRun,
  from: number,
  to: number,
  /** The bar's progress between its shapes. */
  progress: number,
): Answer {
  "worklet";
  const isExpanded = progress >= ANIMATION_STATE_EXPANDED;
  const anew = { run: NO_RUN, scale: isExpanded ? EXPANDED_SCALE : undefined };
  const step = to - from;
  if (to <= AT_TOP) return run.distance > 0 ? anew : { run };
  if (Math.abs(step) > JUMP || (from > 50 && to < 10)) return anew;

  const direction = Math.sign(step);
  if (direction === 0) return { run };
  const distance = (direction === run.direction ? run.distance : 0) + Math.abs(step);
  const isDone = distance >= SCROLL_THRESHOLD_TO_START_COLLAPSE;
  if (direction > 0) {
    if (isDone && progress > ANIMATION_STATE_COLLAPSED) return { run: NO_RUN, turn: "collapse" };
    const share = Math.min(1, distance / SCROLL_THRESHOLD_TO_START_COLLAPSE);
    const scale = EXPANDED_SCALE + share * (COLLAPSED_SCALE - EXPANDED_SCALE);
    return { run: { distance, direction }, scale: isExpanded ? scale : undefined };
  }
  if (isDone && !isExpanded) return { run: NO_RUN, turn: "expand" };
  return {
    run: { distance, direction },
    scale: isExpanded && direction !== run.direction ? EXPANDED_SCALE : undefined,
  };
}
