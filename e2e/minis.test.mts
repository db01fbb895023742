import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { signInAsKnownShopper } from "./shopper.mts";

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

/** Presses a mini's block, and goes back from the mini to the page. */
async function openFromBlock(page: Page, text: string | RegExp) {
  const block = page.getByText(text).last();
  await block.tap();
  await page.getByText("Tovo Actions with discount codes").waitFor();
  await page.goBack();
  await page.getByText("Tovo Actions with discount codes").waitFor({ state: "detached" });
  await block.waitFor();
}

journey(
  "minis stand in a product's page, where one holds back the purchase and one breaks alone",
  "/p/103108",
  async ({ page, expectErrors }) => {
    // Of the block that breaks.
    expectErrors(/Cannot convert object to primitive value/);
    await signInAsKnownShopper(page);
    const buy = page.getByTestId("BUY_NOW_BUTTON");
    await page.getByRole("button", { name: "Switch the buy buttons off" }).tap();
    await page.getByRole("button", { name: "Switch the buy buttons on" }).waitFor();
    assert(await buy.isDisabled());
    await page.getByRole("button", { name: "Switch the buy buttons on" }).tap();
    await page.getByRole("button", { name: "Switch the buy buttons off" }).waitFor();
    assert(await buy.isEnabled());
    assert.equal(await page.getByText(/^hello, /).count(), 1);
    await openFromBlock(page, "hello, Alder Match Football!");
  },
);

journey(
  "minis stand in the pages of a store and of what was bought there",
  "/store/1031",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await openFromBlock(page, "Action text");
    await page.goto(new URL("/p/103107", page.url()).href);
    await page.getByTestId("BUY_NOW_BUTTON").tap();
    await page.frameLocator("iframe").getByRole("button", { name: "Pay now" }).tap();
    await page.getByText("Thanks for your order").waitFor();
    await openFromBlock(page, "Widget! Check this offer!");

    await page.goto(new URL("/orders", page.url()).href);
    await page
      .getByRole("button", { name: /^Basecamp Otterly/ })
      .first()
      .tap();
    await openFromBlock(page, "Widget! Check this offer!");
    await openFromBlock(page, "Action text");
  },
);

journey("the offer after a purchase is taken, and then gone", "/p/101601", async ({ page, server }) => {
  await signInAsKnownShopper(page);
  const pay = () => page.frameLocator("iframe").last().getByRole("button", { name: "Pay now" }).tap();
  await page.getByTestId("BUY_NOW_BUTTON").tap();
  await pay();
  await page.getByText("Thanks for your order").waitFor();
  const card = page.getByText("Add it to your order");
  await card.tap();

  const accept = page.getByRole("button", { name: "Yes, add it to my order" });
  await page.getByRole("button", { name: /^Size/ }).tap();
  await page.getByRole("radio", { name: "250 ml" }).tap();
  await page.getByRole("button", { name: "Increment quantity" }).tap();
  await accept.tap();
  await page.frameLocator("iframe").last().getByText("$68.80").last().waitFor();
  await pay();
  await page.getByText("Waiting for details").waitFor();
  await page.getByText("250 ml").last().waitFor();

  await page.getByRole("button", { name: "Back" }).last().tap();
  await page.getByText("Waiting for details").waitFor({ state: "detached" });
  assert(await accept.isDisabled());
  await page.getByRole("button", { name: "Close Velmora" }).tap();
  await accept.waitFor({ state: "detached" });
  assert.equal(await card.count(), 0);

  // The next one is sold out before the shopper has made up their mind.
  await page.goto(new URL("/p/101602", page.url()).href);
  await page.getByTestId("BUY_NOW_BUTTON").tap();
  await pay();
  await card.tap();
  await accept.waitFor();
  const paths = { "/velmora/tovo-mini/ty/v1/accept": { answer: { errors: "Sold out" }, times: 1 } };
  await fetch(`${server}/control`, { method: "POST", body: JSON.stringify({ paths }) });
  await accept.tap();
  await page.getByText("The product 'Orla Gentle Cleanser' is already sold out.").waitFor();
  await page.getByRole("button", { name: "Close", exact: true }).tap();
  await page.getByText("Thanks for your order").waitFor();
});

journey("a return by a partner's portal shows on its order", "/order/22", async ({ page }) => {
  await signInAsKnownShopper(page);
  const start = page.getByRole("button", { name: "Start a return" });
  const [portal] = await Promise.all([page.waitForEvent("popup"), start.tap()]);
  await portal.getByRole("checkbox", { name: "Isla Paper Lantern" }).check();
  await portal.getByRole("button", { name: "Send it back" }).click();
  await portal.getByText("Your return is on its way").waitFor();
  await portal.close();
  // Without a window, the browser doesn't say that the page is in front again.
  await page.evaluate(() => document.dispatchEvent(new Event("visibilitychange")));
  await page.getByRole("button", { name: "Manage returns" }).waitFor();
});
