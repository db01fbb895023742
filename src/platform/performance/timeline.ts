// The performance timeline, which is the same on phones and in browsers. Test runners may lack parts of it.

export interface Measure {
  name: string;
  duration: number;
  detail: Record<string, unknown>;
}

/** Fails when a mark that the measure names is missing. */
export function measure(
  name: string,
  options: { start: number | string; end?: number | string; detail?: Measure["detail"] },
) {
  performance.measure?.(name, options);
}

export function mark(name: string, startTime?: number) {
  performance.mark?.(name, startTime === undefined ? undefined : { startTime });
}

/** Hears of every measure that the app makes from now on. Gives back the function that ends it. */
export function observeMeasures(listener: (measures: Measure[]) => void) {
  if (typeof PerformanceObserver === "undefined") return () => {};
  const observer = new PerformanceObserver((list) => {
    const measures = list.getEntriesByType("measure").map((entry) => ({
      name: entry.name,
      duration: entry.duration,
      detail: (entry as PerformanceMeasure).detail ?? {},
    }));
    // React's development build measures each component for the browser's profiler.
    const ours = measures.filter(({ detail }) => !("devtools" in detail));
    if (ours.length) listener(ours);
  });
  observer.observe({ type: "measure" });
  return () => observer.disconnect();
}
