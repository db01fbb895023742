import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";

// What comes late above it would push it from under a finger.
const pressedAtOnce = [
  ["/", "Add Linden Slim Keyboard to favorites", signInAsKnownShopper],
  ["/store/1001", "Search in this store", signInAsKnownShopper],
  // Below cards with ratings.
  ["/store/1001", "Products from New in", getStarted],
  ["/orders", "Grandma’s quilt", signInAsKnownShopper],
  ["/delivery/9001", "More for this package", signInAsKnownShopper],
  ["/categories", "Search products and stores", signInAsKnownShopper],
  ["/cart", "Continue to checkout", signInAsKnownShopper],
  ["/p/100104", "One more", getStarted],
  ["/p/100104", "See all reviews", getStarted],
  ["/reze/1002/products", "Otis Seersucker Shorts", getStarted],
  ["/search?searchTerm=bag", "Otis Roll Top Backpack", getStarted],
  // Below it the film's products come.
  ["/mini/nimbrel", "Toggle mute", getStarted],
  // Without a sale home has a promotion at its top.
  ["/", "Notifications", signInAsKnownShopper, { "Query.shoppingEvents": [] }],
] as const;

for (const [route, label, begin, fields = {}] of pressedAtOnce) {
  journey(`“${label}” stays where it first comes into sight`, route, async ({ page, server }) => {
    await fetch(`${server}/control`, { method: "POST", body: JSON.stringify({ fields }) });
    await begin(page);
    await page.addInitScript(notePlaces, label);
    await page.reload();
    const places = await placesSeen(page);
    assert.equal(places.length, 1, `It stood at ${places.join(", ")}`);
  });
}

journey("a product stands still when it is known where it goes", "/p/100104", async ({ page, control }) => {
  await signInAsKnownShopper(page);
  await control({ operations: { PayUserStatus: { delay: 1500 } } });
  await page.addInitScript(notePlaces, "One more");
  await page.reload();
  await page.getByTestId("shipping-location-selector").waitFor();
  await control({ operations: null });
  const places = await placesSeen(page);
  assert.equal(places.length, 1, `It stood at ${places.join(", ")}`);
});

journey("home stands still when the shopper comes back to it", "/", async ({ page }) => {
  await getStarted(page);
  await page.getByTestId("MERCHANT_CARD_TOUCHABLE").first().tap();
  await page.getByRole("button", { name: "Search in this store" }).waitFor();
  await page.evaluate(notePlaces, "Add Linden Slim Keyboard to favorites");
  await page.goBack();
  const places = await placesSeen(page);
  assert.equal(places.length, 1, `It stood at ${places.join(", ")}`);
});

journey("a store stands still when the shopper comes back to it", "/store/1001", async ({ page }) => {
  await getStarted(page);
  await page.getByTestId("store").getByText("Otis Straight Leg Jeans").first().tap();
  await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  // Below cards that are as high as their width allows.
  await page.evaluate(notePlaces, "Products from New in");
  await page.goBack();
  const places = await placesSeen(page);
  assert.equal(places.length, 1, `It stood at ${places.join(", ")}`);
});

journey(
  "rows that change behind another page leave each other their places",
  "/",
  async ({ page, expectErrors }) => {
    // One has lost its picture.
    expectErrors(/404/);
    await signInAsKnownShopper(page);
    await page.getByRole("button", { name: "Notifications" }).tap();
    const rows = page.getByTestId("NOTIFICATION_CARD");
    await rows.first().tap();
    // All count as read now.
    await rows.and(page.locator("[aria-label^=New]")).first().waitFor({ state: "detached" });
    await page.goBack();
    await rows.first().waitFor();
    const places = await rows.evaluateAll((all) => all.map((row) => row.getBoundingClientRect().y));
    assert.equal(new Set(places).size, places.length, `They stand at ${places.join(", ")}`);
  },
);

journey("the second half of a double tap is not for the page that has just come", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByRole("button", { name: "Stores you follow" }).tap();
  await page.getByRole("button", { name: /^Coralette Bay/ }).tap();
  await page.getByRole("button", { name: "Search in this store" }).waitFor();

  // The page below is there at once, and has its own button at the same place.
  const back = page.getByRole("button", { name: "Back" }).last();
  const secondTap = back.evaluate((button) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    const tapAgain = () => (document.elementFromPoint(x + width / 2, y + height / 2) as HTMLElement).click();
    return new Promise<void>((resolve) => {
      button.addEventListener("click", () => setTimeout(() => resolve(tapAgain()), 180));
    });
  });
  await Promise.all([secondTap, back.tap()]);
  await page.getByRole("button", { name: /^Coralette Bay/ }).tap();
});

/** Runs in the page, and keeps in which places a button has been in sight. */
function notePlaces(name: string) {
  const places = new Set<number>();
  Object.assign(window, { places });
  const look = () => {
    // Home has the same parcel, and loads behind the other tabs.
    const button = [...document.querySelectorAll(`[aria-label^="${name}"]`)].find(
      (each) => !each.closest("[inert]") && each.checkVisibility({ opacityProperty: true }),
    );
    if (button) places.add(Math.round(button.getBoundingClientRect().y));
    requestAnimationFrame(look);
  };
  look();
}

async function placesSeen(page: Page) {
  await page.waitForFunction(() => (window as unknown as { places: Set<number> }).places.size > 0);
  await page.waitForLoadState("networkidle");
  // What is measured anew moves some frames later.
  await page.waitForTimeout(500);
  return page.evaluate(() => [...(window as unknown as { places: Set<number> }).places]);
}
