import type { Locator, Page } from "playwright-core";

/** Draws a finger sideways over a view, in points from its left edge. */
export async function swipe(page: Page, view: Locator, { from, to }: { from: number; to: number }) {
  const { x, y, height } = await placeOf(view);
  await draw(page, { x: x + from, y: y + height / 2 }, { x: to - from, y: 0 });
}

/** Draws a finger up from a view's middle, by so many points. */
export async function swipeUp(page: Page, view: Locator, points: number) {
  const { x, y, width, height } = await placeOf(view);
  await draw(page, { x: x + width / 2, y: y + height / 2 }, { x: 0, y: -points });
}

async function placeOf(view: Locator) {
  await view.waitFor();
  await (await view.elementHandle())?.waitForElementState("stable");
  return (await view.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
}

interface Point {
  x: number;
  y: number;
}

/** In seconds. From a finger that rests before it lifts, nothing glides on. */
const REST = 0.1;

async function draw(page: Page, start: Point, way: Point) {
  const touch = await page.context().newCDPSession(page);
  const finger = (type: "touchStart" | "touchMove" | "touchEnd", part?: number) =>
    touch.send("Input.dispatchTouchEvent", {
      type,
      timestamp: Date.now() / 1000 + (type === "touchEnd" ? REST : 0),
      touchPoints: part === undefined ? [] : [{ x: start.x + part * way.x, y: start.y + part * way.y }],
    });
  await finger("touchStart", 0);
  for (let count = 1; count <= 10; count += 1) await finger("touchMove", count / 10);
  await finger("touchEnd");
}
