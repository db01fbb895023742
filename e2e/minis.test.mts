import { journey } from "./journey.mts";

journey("a mini opens from the feed, sells a product, and closes to the feed", "/", async ({ page }) => {
  const back = page.getByRole("button", { name: "Back" }).last();
  await page.getByRole("button", { name: "Get started" }).tap();
  const card = page.getByTestId("feed").getByRole("button", { name: "Test Mini" });
  await page.getByTestId("feed").getByText("Picked for you").hover();
  while (!(await card.isVisible())) await page.mouse.wheel(0, 300);
  await card.tap();

  const toProduct = page.getByRole("button", { name: "navigateToProduct() with a discount code" });
  await toProduct.tap();
  await page.getByText("TEST10 will be applied at checkout").waitFor();
  await page.getByTestId("ADD_TO_CART_BUTTON").tap();
  // The carts lie above the mini too, and lead back to it.
  await page.getByRole("button", { name: /^See your cart: 1 item/ }).tap();
  await page.getByRole("button", { name: /^Continue to checkout at Basecamp Otterly/ }).waitFor();
  await back.tap();
  await page.getByRole("button", { name: /^Continue to checkout/ }).waitFor({ state: "detached" });
  await back.tap();

  await toProduct.waitFor();
  await page.getByRole("button", { name: "Close Test Mini" }).tap();
  await toProduct.waitFor({ state: "detached" });
  await card.tap();
  await toProduct.waitFor();
});
