// In a browser the address bar holds the link. Its bare root only opens the app.
const address = () => (location.pathname === "/" ? undefined : location.href);

export const getLaunchUrl = async () => address();

const linkListeners = new Set<(url: string) => unknown>();

/** Called when the address changes while the page stays. */
export function onIncomingUrl(listener: (url: string) => unknown) {
  linkListeners.add(listener);
  return () => void linkListeners.delete(listener);
}

let backHandlers: (() => boolean | undefined)[] = [];

/** Calls back with each press of the browser's Back, the last one first, until one answers `true`. */
export function onBrowserBack(handler: () => boolean | undefined) {
  backHandlers = [...backHandlers, handler];
  return () => {
    backHandlers = backHandlers.filter((other) => other !== handler);
  };
}

// The app stays on the highest entry of its history. Back leads to the one below, and so is heard before it leaves
// the page.
const height = (): number | undefined => history.state?.height;
let top = height() ?? 0;
if (top === 0) {
  history.replaceState({ height: 0 }, "");
  top = 1;
  history.pushState({ height: top }, "");
}

/** Not a new entry: browsers pass over those that come without a touch. */
function returnToTop() {
  const missing = top - (height() ?? top);
  if (missing > 0) history.go(missing);
}

addEventListener("popstate", () => {
  const reached = height();
  if (reached === undefined) {
    top += 1;
    history.replaceState({ height: top }, "");
    const url = address();
    if (url) for (const listener of linkListeners) listener(url);
  } else if (reached < top) {
    if (backHandlers.toReversed().some((handler) => handler())) returnToTop();
    else history.go(-reached - 1);
  }
});

// Where no other page lies below, the app is still there after the last Back, and may be used on.
addEventListener("click", returnToTop, true);
