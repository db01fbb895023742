import assert from "node:assert/strict";
import type { FrameLocator, Page } from "playwright-core";
import { journey } from "./journey.mts";
import { smallPhone } from "./runningApp.mts";
import { choosePhoto, getStarted, signInAsKnownShopper } from "./shopper.mts";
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
  // The cart and the store close to what has opened them above the mini.
  const close = page.getByRole("button", { name: "Close", exact: true }).last();
  await page.getByRole("button", { name: /^See your cart: 1 item/ }).tap();
  await page.getByRole("button", { name: /^Continue to checkout at Basecamp Otterly/ }).waitFor();
  await close.tap();
  await page.getByRole("button", { name: /^Continue to checkout/ }).waitFor({ state: "detached" });
  await page
    .getByRole("link", { name: /^Basecamp Otterly/ })
    .last()
    .tap();
  const inStore = page.getByRole("heading", { name: "Best sellers" });
  await inStore.waitFor();
  await close.tap();
  await inStore.waitFor({ state: "detached" });
  await back.tap();

  await toProduct.waitFor();
  await page.getByRole("button", { name: "Close Test Mini" }).tap();
  await toProduct.waitFor({ state: "detached" });
  await card.tap();
  await toProduct.waitFor();
});

const frame = (page: Page) => page.frameLocator("iframe");
/** A web mini's page stands in a frame that holds it on its site. */
const webMini = (page: Page) => frame(page).frameLocator("iframe");
const press = (mini: FrameLocator, name: string) => mini.getByRole("button", { name }).click();
const said = (mini: FrameLocator, text: RegExp | string) =>
  mini.getByRole("status").getByText(text).waitFor();
/** Until the sheet has gone it lies over the mini, at last hidden from screen readers. */
async function answer(page: Page, name: string) {
  const button = page.getByRole("button", { name, exact: true, includeHidden: true });
  await button.click();
  await button.waitFor({ state: "detached" });
}
const agree = (page: Page) => page.getByRole("button", { name: /^Agree and open/ }).click();

journey(
  "a web mini asks, reads the orders, and is refused the next time. Its link asks a friend anew",
  "/mini/style-quiz?product_id=100101",
  async ({ page, expectErrors }) => {
    const question = (shopper: Page) => webMini(shopper).getByText("Is Sorrel Ribbed Socks your style?");
    await signInAsKnownShopper(page);
    await agree(page);
    await question(page).waitFor();
    await press(webMini(page), "What did I buy?");
    await answer(page, "Allow");
    await said(webMini(page), /^You bought Sorrel Ribbed Socks/);
    // The page tries what it may not, and the browser reports that.
    expectErrors(/Content Security Policy|Refused to connect/);
    await press(webMini(page), "Look around in the app");
    await said(webMini(page), "The quiz reached nothing.");

    // As after 30 days.
    await page.evaluate(() => {
      const approval = Object.keys(localStorage).find((key) => key.endsWith("/orders-approval"));
      localStorage.setItem(approval ?? "", "0");
    });
    await press(webMini(page), "What did I buy?");
    await answer(page, "Don’t allow");
    await said(webMini(page), /^The app said no: Cannot call GET_ORDERS/);

    await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    await page.getByRole("button", { name: "About Style quiz" }).click();
    await page.getByText("Share", { exact: true }).click();
    await page.waitForFunction(async () => (await navigator.clipboard.readText()).includes("/mini/"));
    const link = new URL(await page.evaluate(() => navigator.clipboard.readText()));

    const friend = await (await page.context().browser()?.newContext())?.newPage();
    if (!friend) throw new Error("There is no second browser");
    await friend.goto(new URL(link.pathname + link.search, page.url()).href);
    await signInAsKnownShopper(friend);
    await agree(friend);
    await question(friend).waitFor();

    // The app would answer another site's page as it does the mini's.
    const elsewhere = new URL(page.url()).origin;
    await webMini(friend)
      .locator("body")
      .evaluate((_, site) => location.assign(site), elsewhere);
    await question(friend).waitFor({ state: "detached" });
    const [, ...frames] = friend.frames();
    assert.ok(frames.every((each) => !each.url().startsWith(elsewhere)));
    await friend.context().close();
  },
);

journey("a developer's link asks first, and names the server", "/", async ({ page, server }) => {
  await signInAsKnownShopper(page);
  const list = await fetch(`${server}/minis/developer?app=${new URL(page.url()).origin}`);
  const [web = "", remote = ""] = [...(await list.text()).matchAll(/href="([^"]+)/g)].map(([, link]) => link);
  const question = page.getByText(`It comes from ${new URL(server).host}, and nobody has checked it.`);

  const findTraces = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => /remote|visited-minis$/i.test(key)));
  for (const link of [web, remote]) {
    await page.goto(link);
    await question.waitFor();
    await answer(page, "Don’t run it");
    await page.getByRole("button", { name: "Close Development" }).waitFor({ state: "detached" });
  }
  if ((await findTraces()).length) throw new Error(`What was refused is kept: ${await findTraces()}`);

  await page.goto(web);
  await answer(page, "Run it");
  await press(webMini(page), "What did I buy?");
  await answer(page, "Allow");
  await said(webMini(page), /^You bought/);

  // It comes from the same computer, but is another mini.
  await page.goto(remote);
  await answer(page, "Run it");
  await press(frame(page), "Which app is this?");
  await said(frame(page), /^It is Tovo/);
  await press(frame(page), "Show me a product");
  await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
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

journey("each set reaches the store as it was put together", "/p/102006", async ({ page }) => {
  await signInAsKnownShopper(page);
  const add = async () => {
    await page.getByTestId("ADD_TO_CART_BUTTON").tap();
    await answer(page, "Close");
  };
  await page.getByText("Moss check").waitFor();
  await add();
  await page.getByText("Plates").tap();
  await page.getByText("Bamboo").tap();
  await page.getByText("Enamel").waitFor({ state: "detached" });
  await add();
  await page.getByRole("button", { name: "Cart", exact: true }).tap();
  await page.getByRole("button", { name: /^Continue to checkout at Studio Kestrelby/ }).tap();
  await frame(page).getByText("Blanket: Moss check, Plates: Enamel, Flask: 0.5 l").waitFor();
  await frame(page).getByText("Blanket: Moss check, Plates: Bamboo, Flask: 0.5 l").waitFor();
});

journey(
  "a bundle costs what its builder says, in the cart and when it is paid",
  "/p/100501",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.getByText("Build your bundle").tap();
    for (const place of [0, 1, 2]) await page.getByLabel("Increment quantity").nth(place).tap();
    await page.getByText("$329.80").waitFor();
    await page.getByRole("button", { name: "Add bundle to cart" }).tap();
    await page.getByText("Add 3 more items to get 15% off").waitFor();
    await page.getByRole("button", { name: "Close Brantel Bundle Kit" }).tap();
    await page.getByRole("button", { name: "Cart", exact: true }).tap();
    await page.getByText("$329.80").waitFor();
    await page.getByRole("button", { name: /^Continue to checkout at Nordlin Thread/ }).tap();
    await frame(page).getByText("-$58.20").waitFor();
  },
);

journey("the offer after a purchase is taken, and then gone", "/p/101601", async ({ page, control }) => {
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
  // The order's details don't fit on a screen this low.
  await page.setViewportSize({ width: 390, height: 400 });
  await page.getByText("Thanks for your order").hover();
  while (!(await card.isVisible())) await page.mouse.wheel(0, 100);
  await page.setViewportSize(smallPhone);
  await card.tap();
  await accept.waitFor();
  const paths = { "/velmora/tovo-mini/ty/v1/accept": { answer: { errors: "Sold out" }, times: 1 } };
  await control({ paths });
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

journey("something is sent back with a photo, and its order says so", "/order/10", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByRole("button", { name: "Start a return" }).tap();
  await page.getByRole("checkbox", { name: "Harbor Chelsea Boot" }).tap();
  const proceed = page.getByRole("button", { name: "Continue", exact: true }).last();
  await proceed.tap();
  await page.getByRole("radio", { name: "Something is broken" }).tap();
  await choosePhoto(page, "Add photos");
  await proceed.tap();
  await page.getByRole("button", { name: "Send the request" }).tap();
  await page.getByRole("button", { name: "Back to the order" }).tap();

  await page.getByRole("button", { name: /^Return requested, 1 item/ }).waitFor();
  await page.getByRole("button", { name: "Manage returns" }).tap();
  await page.getByText("With a photo").waitFor();
});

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

  // As wide as a tablet: the page is drawn anew, and the mini has to stay where it is.
  await page.setViewportSize({ width: 900, height: 844 });
  await page.getByRole("button", { name: "Next" }).tap();
  await page.getByRole("textbox", { name: "Title" }).fill("Slow mornings");
  await page.setViewportSize(smallPhone);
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

/** Waits until exactly these films play, on screens that are covered too. */
const filmsPlay = (page: Page, ...sounds: ("loud" | "silent")[]) =>
  page.waitForFunction((wanted) => {
    const playing = [...document.querySelectorAll("video")].filter(({ paused }) => !paused);
    return playing.map(({ muted }) => (muted ? "silent" : "loud")).join() === wanted;
  }, sounds.join());

journey(
  "one film plays, from a store's page to a film's product and back",
  "/store/1011",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    const film = page.getByTestId("VIDEO_COLLECTION").getByRole("button").first();
    await film.scrollIntoViewIfNeeded();
    await filmsPlay(page, "silent");
    await film.tap();
    await filmsPlay(page, "loud");
    await page
      .getByRole("button", { name: /^Haven Satin Slipper/ })
      .last()
      .tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
    await filmsPlay(page);
    await page.getByRole("button", { name: "Back" }).last().tap();
    await filmsPlay(page, "loud");
    await page.getByRole("button", { name: "Close Tavrid Shoppable Videos" }).tap();
    await filmsPlay(page, "silent");
  },
);

journey(
  "what is bought in a live show costs less, and the show says thanks",
  "/store/1004",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.getByRole("button", { name: /^Live now/ }).tap();
    await page.getByRole("button", { name: "Products" }).tap();
    await page.getByText("Isla Wool Trench Coat").last().tap();
    await page.getByTestId("BUY_NOW_BUTTON").tap();
    const checkout = page.frameLocator("iframe").last();
    await checkout.getByText("Discount WELCOME15").waitFor();
    await checkout.getByRole("button", { name: "Pay now" }).tap();
    await page.getByTestId("Toast").getByText("Thanks for your order").waitFor();
    await page.getByText("Checkout", { exact: true }).waitFor({ state: "detached" });
    await page.getByRole("button", { name: "Back" }).last().tap();
    await page.getByText("Thank you for your order!").waitFor();
  },
);
