import { journey } from "./journey.mts";
import { signInAsKnownShopper } from "./shopper.mts";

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
    await page.getByRole("slider", { name: "Highest price" }).focus();
    while (!(await page.getByText("Under $200", { exact: true }).isVisible())) {
      await page.keyboard.press("ArrowLeft");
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
