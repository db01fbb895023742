import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { smallPhone } from "./runningApp.mts";
import { getStarted } from "./shopper.mts";

journey("a shopper goes from home to a store and on to one of its products", "/", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).tap();
  await page.getByTestId("feed").getByText("Picked for you").waitFor();
  await page.getByRole("button", { name: "Ottilie & Wrenfield", exact: true }).tap();

  const store = page.getByTestId("store");
  await store.getByText("Easy clothes in natural fibers, cut in small runs.").waitFor();
  await store.getByRole("button", { name: "Following" }).tap();
  await store.getByRole("button", { name: "Follow", exact: true }).waitFor();
  await store.getByText("Otis Straight Leg Jeans").first().tap();
  await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  await page.getByTestId("header-back").last().tap();
  await store.getByRole("heading", { name: "Best sellers" }).waitFor();
});

journey("a store grows out of its card, also when a long press had lifted that", "/", async ({ page }) => {
  await getStarted(page);
  await page.evaluate(() => {
    const moved = new Set<EventTarget | null>();
    Object.assign(window, { moved });
    document.addEventListener("animationstart", ({ target }) => moved.add(target));
  });
  await page.getByRole("button", { name: "Ottilie & Wrenfield", exact: true }).click({ delay: 800 });
  await page.getByTestId("SPOTLIGHT_CARD").click();
  await page.getByTestId("store").waitFor();
  const hasGrown = await page.getByTestId("store").evaluate((store) => {
    const { moved } = window as unknown as { moved: Set<Element> };
    return [...moved].some((view) => view.contains(store));
  });
  assert.ok(hasGrown);
});

journey("a shopper searches in one store", "/store/1005", async ({ page }) => {
  await getStarted(page);
  await page.getByRole("button", { name: "Search in this store" }).tap();
  await page.getByText("jeans", { exact: true }).waitFor();
  await page.keyboard.type("high rise");
  await page.keyboard.press("Enter");
  await page.getByText("3 products from Nordlin Thread").waitFor();
});

journey(
  "a shopper goes from a store's categories to the products of one",
  "/store/1001",
  async ({ page }) => {
    await getStarted(page);
    await page.getByTestId("CATEGORY_TILE").getByText("Gloves", { exact: true }).tap();
    await page.getByText("1 product from Ottilie & Wrenfield").waitFor();
    await page.getByTestId("header-back").last().tap();
    await page.getByText("What customers say").waitFor();
  },
);

journey(
  "a category chosen far down a store's page brings its products into sight",
  "/store/1001",
  async ({ page }) => {
    await getStarted(page);
    const store = page.getByTestId("store");
    await store.getByText("8 products").scrollIntoViewIfNeeded();
    await store.getByRole("tab", { name: "Gloves" }).tap();
    await store.getByText("1 product", { exact: true }).waitFor();
    const gloves = store.getByText("Alder Cashmere Gloves").last();
    await (await gloves.elementHandle())?.waitForElementState("stable");
    const { y } = (await gloves.boundingBox()) ?? {};
    assert(y && y < smallPhone.height, `They stand at ${y}`);
  },
);

journey("a shopper learns about a store, and reports it", "/store/1002", async ({ page }) => {
  await getStarted(page);
  await page.getByRole("button", { name: "More about this store" }).tap();
  const menu = page.getByTestId("OVERFLOW_MENU");
  await menu.getByText("Contact").tap();
  await page.getByTestId("StoreContactSheet").getByText("+1 555 0142").waitFor();
  await page.getByRole("button", { name: "Close" }).tap();
  await page.getByRole("button", { name: "More about this store" }).tap();
  await menu.getByRole("button", { name: "Report store" }).tap();
  await page.getByText("What’s wrong?").waitFor();
});

journey(
  "a link leads to a store with pills, where the shopper finds a product",
  "/",
  async ({ page, control }) => {
    await control({ fields: { "EnabledFlags.experiments": ["e_4eba937b=v_151ee815"] } });
    try {
      await getStarted(page);
      await page.goto(new URL("/m/saltgrass-row", page.url()).href);
      const store = page.getByTestId("store");
      const menuButton = store.getByRole("button", { name: "Store menu" });
      // The announcements push the page down. A tap that misses would scroll it, until the pills' copy takes over.
      await store.getByText("Free shipping on orders over $75").waitFor();
      await (await menuButton.elementHandle())?.waitForElementState("stable");
      await menuButton.tap();
      await page.getByRole("button", { name: "Close the menu" }).tap();
      await store.getByRole("button", { name: "Search in this store" }).tap();
      await page.keyboard.type("gloves");
      await page
        .getByTestId("contextual-search-reze-sheet-content")
        .getByText("Linden Cashmere Gloves")
        .tap();
      await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
    } finally {
      await control({ reset: true });
    }
  },
);
