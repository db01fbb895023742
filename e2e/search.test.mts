import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { smallPhone } from "./runningApp.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";
import { swipe } from "./swipe.mts";

journey(
  "a shopper searches, searches on from there, goes back, and opens what was found",
  "/",
  async ({ page }) => {
    await page.getByRole("button", { name: "Get started" }).tap();
    await page.getByTestId("feed").getByText("Picked for you").waitFor();
    await page.goto(new URL("/categories", page.url()).href);

    const search = async (query: string) => {
      // The input has the focus already.
      await page.keyboard.type(query);
      await page.keyboard.press("Enter");
      await page.getByRole("search").getByText(query, { exact: true }).waitFor();
    };
    await page.getByRole("search").last().tap();
    await page.getByRole("textbox", { name: "Search products and stores" }).waitFor();
    await search("boots");
    await page.getByRole("search").last().tap();
    await page.getByRole("button", { name: "Clear the search" }).tap();
    await search("red boots");
    await page.getByRole("button", { name: "Back" }).tap();
    await page.getByRole("search").getByText("boots", { exact: true }).waitFor();

    // The row of filters is wider than the phone.
    const sizes = page.getByTestId("FILTER_BAR").last().getByRole("button", { name: /^Size/ });
    await sizes.hover();
    await page.mouse.wheel(300, 0);
    await page.waitForFunction(
      (button) => button && button.getBoundingClientRect().right <= innerWidth,
      await sizes.elementHandle(),
    );

    await page.getByRole("button", { name: "All filters" }).last().tap();
    await page.getByTestId("filter-sizes").tap();
    await page.getByText("US 8", { exact: true }).tap();
    await page.getByRole("button", { name: "Show results" }).last().tap();
    await page.getByTestId("FILTER_BAR").last().getByText("US 8").waitFor();

    const results = page.getByTestId("SEARCH_RESULTS").last();
    await results
      .getByText(/Chelsea Boot$/)
      .first()
      .tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  },
);

journey(
  "a shopper drops a past search, goes to a store by a part of its name, and takes up a suggestion",
  "/categories",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.getByRole("search").last().tap();
    await page.getByRole("button", { name: "Remove linen shirt from your recent searches" }).tap();
    await page.getByText("linen shirt", { exact: true }).waitFor({ state: "hidden" });

    const input = page.getByRole("textbox", { name: "Search products and stores" });
    const suggestions = page.getByTestId("typeahead-predictions");
    await input.fill("harrow");
    await suggestions.getByText("Pimm Harrowgate").tap();
    const store = page.getByTestId("store");
    await store.getByRole("heading", { name: "Best sellers" }).waitFor();
    await store.getByTestId("header-back").filter({ visible: true }).last().tap();

    await page.getByRole("search").last().tap();
    await page.getByText("Recent searches").waitFor();
    await page.getByText("linen shirt", { exact: true }).waitFor({ state: "hidden" });
    await input.fill("chelsea bo");
    await suggestions.getByRole("button", { name: "chelsea boot", exact: true }).tap();
    await page.getByRole("search").getByText("chelsea boot", { exact: true }).waitFor();
  },
);

journey(
  "a search with a highest price leads to a product, its store, and a cart with both",
  "/",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.goto(new URL("/search?searchTerm=boots", page.url()).href);
    await page.getByTestId("FILTER_BAR").last().getByText("Price", { exact: true }).tap();
    const highest = page.getByRole("slider", { name: "Highest price" });
    await highest.focus();
    // A press that comes before the last one shows would be lost, or lead past the price.
    let stop = Number(await highest.getAttribute("aria-valuenow"));
    while ((await highest.getAttribute("aria-valuetext")) !== "$200") {
      await page.keyboard.press("ArrowLeft");
      stop -= 1;
      await highest.and(page.locator(`[aria-valuenow="${stop}"]`)).waitFor();
    }
    await page.getByRole("button", { name: "Show results" }).last().tap();
    const results = page.getByTestId("SEARCH_RESULTS").last();
    await results.getByText("Harbor Chelsea Boot").waitFor({ state: "detached" });
    await results.getByText("Orla Waterproof Hiking Boot").tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").tap();
    // What goes with it.
    await page.getByRole("button", { name: "Continue to checkout" }).waitFor();
    await page.getByRole("button", { name: /^Linden Block Heel Pump/ }).waitFor();
    await page.getByRole("button", { name: "Close" }).tap();
    await page.getByRole("link", { name: "Hartwell Lasts" }).tap();
    const store = page.getByTestId("store");
    await store.getByRole("button", { name: "Follow", exact: true }).tap();
    await store.getByRole("button", { name: "Following", exact: true }).waitFor();
    await store.getByTestId("PRODUCT_CARD").first().tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").filter({ visible: true }).tap();
    await page.getByRole("button", { name: /^See your cart: 2 items/ }).waitFor();
  },
);

journey(
  "a shopper wanders from a product over a canvas of others, and on to another search there",
  "/",
  async ({ page }) => {
    await getStarted(page);
    await page.goto(new URL("/search?searchTerm=chelsea boot", page.url()).href);
    await page.getByTestId("SEARCH_RESULTS").getByText("Harbor Chelsea Boot").tap();
    await page.getByRole("button", { name: "More like Harbor Chelsea Boot" }).tap();
    // As far as there are products, and no further. None opens.
    const last = page.getByRole("button", { name: /^Sorrel Ribbed Socks, / });
    for (let times = 0; times < 3; times += 1) {
      await swipe(page, page.getByTestId("product-canvas"), { from: 380, to: 20 });
    }
    await (await last.elementHandle())?.waitForElementState("stable");
    const { x = 0, width = 0 } = (await last.boundingBox()) ?? {};
    assert.equal(Math.round(x + width / 2), smallPhone.width / 2);

    await page.getByRole("radio", { name: "Clothing" }).tap();
    await page.getByRole("button", { name: /^Harbor Printed House Robe, / }).tap();
    await page.getByRole("button", { name: "Add to cart" }).filter({ visible: true }).waitFor();
    await page.getByTestId("header-back").filter({ visible: true }).last().tap();

    await page.getByRole("button", { name: "Search", exact: true }).tap();
    await page.keyboard.type("lamp");
    await page.keyboard.press("Enter");
    await page.getByRole("button", { name: /^Hazel Clay Oil Lamp, / }).waitFor();
  },
);

journey("a shopper finds a product from the tab bar", "/", async ({ page, control }) => {
  await control({ fields: { "EnabledFlags.experiments": ["e_b5c5ae21=v_151ee815"] } });
  try {
    await getStarted(page);
    await page.getByTestId("search-open").tap();
    await page.getByText("Trending searches").waitFor();
    // The input has the focus already.
    await page.keyboard.type("cashmere gl");
    await page.getByRole("button", { name: "cashmere gloves", exact: true }).tap();
    await page.getByTestId("search-open").getByText("cashmere gloves").waitFor();
    await page.getByTestId("SEARCH_RESULTS").getByText("Linden Cashmere Gloves").tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  } finally {
    await control({ reset: true });
  }
});
