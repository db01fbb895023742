import { journey } from "./journey.mts";

journey(
  "a shopper chooses a colour and a size, adds it, and changes the number in the cart",
  "/",
  async ({ page }) => {
    await page.getByRole("button", { name: "Get started" }).tap();
    await page.getByTestId("feed").getByText("Picked for you").waitFor();
    await page.goto(new URL("/p/100104", page.url()).href);

    await page.getByTestId("swatch-Ink").tap();
    await page.getByTestId("option-M").tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").tap();
    await page.getByText("1 item in your cart", { exact: true }).waitFor();

    await page.getByRole("button", { name: "Cart", exact: true }).tap();
    await page.getByText("Ink / M").waitFor();
    await page.getByRole("button", { name: "One more" }).tap();
    await page.getByText("$188.00").waitFor();
    await page.getByRole("button", { name: /^More options for/ }).tap();
    await page.getByRole("button", { name: "Remove from cart" }).tap();
    await page.getByText("Your cart is empty").waitFor();
  },
);
