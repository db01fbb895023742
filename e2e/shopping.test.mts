import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { signInAsKnownShopper } from "./shopper.mts";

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

journey("a shopper adds what goes well with their choice, and pays for all once", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.goto(new URL("/p/100301", page.url()).href);
  const checkouts: string[] = [];
  page.on("request", (request) => {
    if (request.postData()?.includes("mutation CheckoutWithCartCreate")) checkouts.push(request.url());
  });
  await page.getByTestId("ADD_TO_CART_BUTTON").tap();
  const sheet = page.getByRole("dialog");
  await sheet.getByText("Quill Recycled Crew Socks").tap();
  await page.getByTestId("ADD_TO_CART_BUTTON").nth(1).tap();
  await sheet.getByRole("button", { name: /^See your cart: 2 items/ }).waitFor();
  await sheet.getByRole("button", { name: /^Continue to checkout at Pimm/ }).dblclick();

  const checkout = page.frameLocator("iframe");
  await checkout.getByText("$71.00").waitFor();
  assert.equal(checkouts.length, 1);
  await checkout.getByRole("button", { name: "Keep shopping" }).tap();
  await sheet.getByRole("button", { name: /^Continue to checkout at Pimm/ }).tap();
  await checkout.getByRole("button", { name: "Pay now" }).tap();
  await page.getByText("Thanks for your order").waitFor();
  // What they had left at another store.
  await page
    .getByRole("button", { name: "Cart", exact: true })
    .getByText("3", { exact: true })
    .first()
    .waitFor();
});
