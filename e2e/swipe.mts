import type { Locator, Page } from "playwright-core";

/** Draws a finger sideways over a view, in points from its left edge. */
export async function swipe(page: Page, view: Locator, { from, to }: { from: number; to: number }) {
  await view.waitFor();
  const { x: left = 0, y = 0, height = 0 } = (await view.boundingBox()) ?? {};
  const touch = await page.context().newCDPSession(page);
  const finger = (type: "touchStart" | "touchMove" | "touchEnd", x?: number) =>
    touch.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: x === undefined ? [] : [{ x: left + x, y: y + height / 2 }],
    });
  await finger("touchStart", from);
  const step = (to - from) / 10;
  for (let count = 1; count <= 10; count += 1) await finger("touchMove", from + count * step);
  await finger("touchEnd");
}
