import { whenIdle } from "@/core/lib/whenIdle";

const SIZE = 96;
/** The longest that phones wait for the second tap of a double tap, in milliseconds. */
const DURATION = 300;

const shield = document.createElement("div");
shield.style.cssText = `position: fixed; z-index: 10000; width: ${SIZE}px; height: ${SIZE}px`;
// The field that a page begins with keeps the focus.
shield.addEventListener("mousedown", (event) => event.preventDefault());

let lastPress: PointerEvent | undefined;
addEventListener("pointerdown", (press) => (lastPress = press), true);

let stopWaiting = () => {};

/**
 * To call when another page has come into sight: the second half of a double tap would press what now lies where the
 * first one was. All else on the page can be pressed at once.
 */
export function ignoreSecondTap() {
  if (!lastPress) return;
  shield.style.left = `${lastPress.clientX - SIZE / 2}px`;
  shield.style.top = `${lastPress.clientY - SIZE / 2}px`;
  document.body.append(shield);
  stopWaiting();
  const timer = setTimeout(() => {
    // While a page is drawn, a tap waits too.
    stopWaiting = whenIdle(() => shield.remove());
  }, DURATION);
  stopWaiting = () => clearTimeout(timer);
}
