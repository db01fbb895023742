import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";
import { swipe } from "./swipe.mts";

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

journey("a find that was saved goes onto a board, which a friend opens and likes", "/", async ({ page }) => {
  await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await signInAsKnownShopper(page);
  const heart = page
    .getByTestId("feed")
    .getByLabel(/^Add .+ to favorites$/)
    .first();
  const name = (await heart.getAttribute("aria-label"))?.replace(/^Add | to favorites$/g, "") ?? "";
  const saved = page.waitForResponse((each) => !!each.request().postData()?.includes('"FavoriteAdd"'));
  await heart.tap();
  await saved;

  await page.goto(new URL("/mini/collavo", page.url()).href);
  await page.getByRole("button", { name: "New board" }).tap();
  await page.getByRole("button", { name: "Add a product" }).tap();
  await page.getByRole("button", { name }).first().tap();

  const find = page.getByTestId("canvas").getByRole("button", { name });
  const before = await find.boundingBox();
  await swipe(page, find, { from: 100, to: 160 });
  await page.getByRole("button", { name: "Remove the background" }).tap();
  await page.getByRole("button", { name: "Done" }).tap();
  const after = await find.boundingBox();
  assert(before && after && after.x > before.x + 30);

  await page.getByRole("button", { name: "Next" }).tap();
  await page.getByRole("textbox", { name: "Title" }).fill("Slow mornings");
  await page.getByRole("button", { name: "Publish" }).tap();
  await page.getByRole("button", { name: "Share" }).tap();
  await page.waitForFunction(async () => (await navigator.clipboard.readText()).includes("external_id"));
  const [link = ""] = (await page.evaluate(() => navigator.clipboard.readText())).match(/\/mini\/\S+/) ?? [];

  const friends = await page.context().browser()?.newContext({ hasTouch: true });
  const friend = await friends?.newPage();
  assert(friend);
  await friend.goto(new URL(link, page.url()).href);
  await getStarted(friend);
  await friend.getByRole("button", { name: "Slow mornings" }).waitFor();
  await friend.getByRole("button", { name: "Like, 0 likes" }).tap();
  await friend.getByRole("button", { name: /1 like/ }).waitFor();
  await friends?.close();

  await page.getByRole("tab", { name: "Your boards" }).tap();
  await page.getByRole("button", { name: "Slow mornings" }).tap();
  await page.getByRole("button", { name: "Like, 1 like" }).waitFor();
});
