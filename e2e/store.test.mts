import { journey } from "./journey.mts";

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
  await store.getByText("Best sellers").waitFor();
});
