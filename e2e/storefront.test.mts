import { journey } from "./journey.mts";

journey("a shopper buys on a store's own page, and comes back to the product", "/", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).tap();
  await page.getByTestId("feed").getByText("Picked for you").waitFor();
  await page.goto(new URL("/p/100201", page.url()).href);

  await page.getByText("Buy at Saltgrass Row").tap();
  const shop = page.frameLocator("iframe");
  await shop.getByText("Buy it now").tap();
  await shop.getByText("Pay now").tap();
  await shop.getByText("Thank you. Your order is placed.").waitFor();
  await page.getByRole("button", { name: "Close" }).tap();
  await page.getByText("Buy at Saltgrass Row").waitFor();
});
