import { Dimensions, type HostInstance } from "react-native";

const INTERVAL_MS = 200;

const measures = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

const overlap = (start: number, length: number, available: number) =>
  Math.max(0, Math.min(start + length, available) - Math.max(start, 0));

/** How much of a rectangle lies in the window, in points; without what is covered at the window's end. */
export function visibleArea(x: number, y: number, width: number, height: number, bottomInset = 0) {
  const window = Dimensions.get("window");
  return { width: overlap(x, width, window.width), height: overlap(y, height, window.height - bottomInset) };
}

/** The same as a fraction of the rectangle, or of the window where that is lower: nothing fills more. */
function visibleFraction(x: number, y: number, width: number, height: number, bottomInset = 0) {
  const visible = visibleArea(x, y, width, height, bottomInset);
  const whole = width * Math.min(height, Dimensions.get("window").height - bottomInset);
  return whole > 0 ? (visible.width * visible.height) / whole : 0;
}

/** Where no observer exists: looks at all watched views a few times a second. */
export function watchByMeasuring(
  view: HostInstance,
  threshold: number,
  onChange: (isVisible: boolean) => void,
  bottomInset: number,
) {
  let wasVisible: boolean | undefined;
  const measure = () =>
    view.measureInWindow((...rectangle) => {
      const fraction = visibleFraction(...rectangle, bottomInset);
      const isVisible = fraction > 0 && fraction >= threshold - 0.01;
      if (!measures.has(measure) || isVisible === wasVisible) return;
      wasVisible = isVisible;
      onChange(isVisible);
    });
  measures.add(measure);
  timer ??= setInterval(() => {
    for (const each of measures) each();
  }, INTERVAL_MS);
  return () => {
    measures.delete(measure);
    if (measures.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}
