import { act } from "@testing-library/react-native";

/**
 * Stands for the browser's observer: everything watched is as visible as the test says, with the function that this
 * gives. Call it before the first view is drawn.
 */
export function fakeVisibility() {
  const observers = new Set<Observer>();
  class Observer {
    targets = new Set<unknown>();
    constructor(readonly callback: (entries: unknown[]) => void) {
      observers.add(this);
    }
    report(intersectionRatio: number, height: number) {
      this.callback(
        [...this.targets].map((target) => ({
          target,
          isIntersecting: intersectionRatio > 0,
          intersectionRatio,
          boundingClientRect: { height },
          rootBounds: { height: 800 },
        })),
      );
    }
    observe(target: unknown) {
      this.targets.add(target);
    }
    unobserve(target: unknown) {
      this.targets.delete(target);
    }
  }
  Object.assign(globalThis, { IntersectionObserver: Observer });
  return (ratio: number, height = 100) =>
    act(async () => {
      for (const observer of observers) observer.report(ratio, height);
    });
}
