import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { signInAsKnownShopper } from "./shopper.mts";

// What comes late above it would push it from under a finger.
const pressedAtOnce = {
  "/": "Add Linden Slim Keyboard to favorites",
  "/store/1001": "Search in this store",
  "/orders": "Grandma’s quilt",
  "/categories": "Search products and stores",
};

for (const [route, label] of Object.entries(pressedAtOnce)) {
  journey(`“${label}” stays where it first comes into sight`, route, async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.addInitScript((name) => {
      const places = new Set<number>();
      Object.assign(window, { places });
      const look = () => {
        const button = [...document.querySelectorAll(`[aria-label^="${name}"]`)].find((each) =>
          each.checkVisibility({ opacityProperty: true }),
        );
        if (button) places.add(Math.round(button.getBoundingClientRect().y));
        requestAnimationFrame(look);
      };
      look();
    }, label);
    await page.reload();
    await page.waitForFunction(() => (window as unknown as { places: Set<number> }).places.size > 0);
    await page.waitForLoadState("networkidle");
    const places = await page.evaluate(() => [...(window as unknown as { places: Set<number> }).places]);
    assert.equal(places.length, 1, `It stood at ${places.join(", ")}`);
  });
}
