import type { HostInstance } from "react-native";
import { watchByMeasuring } from "./watchByMeasuring";

type OnChange = (isVisible: boolean) => void;

interface Watcher {
  observer: IntersectionObserver;
  callbacks: Map<Element, OnChange>;
}

// One observer for each kind: a screen can hold hundreds of watched views.
const watchers = new Map<string, Watcher>();

/** Of the view, or of the screen where that is lower: half of a long list would never be seen. */
function visibleFraction({ intersectionRatio, boundingClientRect, rootBounds }: IntersectionObserverEntry) {
  const screens = rootBounds ? boundingClientRect.height / rootBounds.height : 1;
  return intersectionRatio * Math.max(screens, 1);
}

function watcherFor(threshold: number, bottomInset: number) {
  const kind = `${threshold} ${bottomInset}`;
  const known = watchers.get(kind);
  if (known) return known;
  const callbacks: Watcher["callbacks"] = new Map();
  const observer = new IntersectionObserver(
    (entries) => {
      for (const entry of entries) {
        // Parts of pixels keep a wholly visible view a little below 1.
        callbacks.get(entry.target)?.(entry.isIntersecting && visibleFraction(entry) >= threshold - 0.01);
      }
    },
    {
      // The smaller ones are for views that are higher than the screen.
      threshold: [Math.max(threshold - 0.01, 0), ...[1, 2, 4, 8].map((part) => threshold / part)],
      rootMargin: `0px 0px ${-bottomInset}px 0px`,
    },
  );
  const made = { observer, callbacks };
  watchers.set(kind, made);
  return made;
}

/**
 * Tells whether at least the fraction `threshold` of the view is on the screen, or any of it for 0, and then
 * each time that changes. Of a view that is higher than the screen, that fraction of the screen is enough. What
 * lies in the lowest `bottomInset` points of the screen is covered. Gives back the function that ends it.
 */
export function watchVisibility(view: HostInstance, threshold: number, onChange: OnChange, bottomInset = 0) {
  // React Native has its own observer, which it does not yet switch on by itself.
  if (typeof IntersectionObserver === "undefined")
    return watchByMeasuring(view, threshold, onChange, bottomInset);
  const { observer, callbacks } = watcherFor(threshold, bottomInset);
  const element = view as unknown as Element;
  callbacks.set(element, onChange);
  observer.observe(element);
  return () => {
    callbacks.delete(element);
    observer.unobserve(element);
  };
}
