import { journey } from "./journey.mts";
import { getStarted } from "./shopper.mts";

journey("a shopper goes from home to a store and on to one of its products", "/", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).tap();
  await page.getByTestId("feed").getByText("Picked for you").waitFor();
  await page.getByRole("button", { name: "Ottilie & Wrenfield", exact: true }).tap();

  const store = page.getByTestId("store");
  await store.getByText("Easy clothes in natural fibres, cut in small runs.").waitFor();
  await store.getByRole("button", { name: "Following" }).tap();
  await store.getByRole("button", { name: "Follow", exact: true }).waitFor();
  await store.getByText("Otis Straight Leg Jeans").first().tap();
  await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  await page.getByTestId("header-back").last().tap();
  await store.getByRole("heading", { name: "Best sellers" }).waitFor();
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
