import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";
import { swipe } from "./swipe.mts";

journey("a merchant's description opens whole, and its links lead on", "/", async ({ page }) => {
  await getStarted(page);
  await page.goto(new URL("/p/100104", page.url()).href);
  await page.getByRole("button", { name: "Read more" }).tap();
  await page.getByText("Made to be worn").waitFor();
  await page.frameLocator('[data-testid="HtmlViewTable"]').getByText("108 cm").waitFor();
  await page.getByText("Send one back").tap();
  await page.frameLocator("iframe[src]").getByText("Send it back within 30 days").waitFor();
});

journey(
  "a drop sells to who has registered, and each link's token counts for its own drop",
  "/",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    const open = (path: string) => page.goto(new URL(path, page.url()).href);
    await open("/p/101006?registrationToken=reject");
    await page.getByRole("button", { name: "Enter the drop" }).tap();
    await page.getByText("You’re not in this time").waitFor();

    await open("/p/101002");
    await page.getByRole("button", { name: "Enter the drop" }).tap();
    await page.getByText("You’re in", { exact: true }).waitFor();

    await open("/p/101006");
    await page.getByRole("button", { name: "Try again" }).tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  },
);

journey("delivery is told for the address that it goes to", "/p/100104", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByText(/^Free delivery by/).waitFor();
  await page.getByTestId("shipping-location-selector").tap();
  await page.getByText("1210 Old Mill Road").tap();
  await page.getByText(/^Here by .* for \$12\.00$/).waitFor();
  await page.goto(new URL("/p/100202", page.url()).href);
  await page.getByText("The store doesn’t send this to your address").waitFor();
});

journey("who has bought all they may finds the way to their orders", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.goto(new URL("/p/100102", page.url()).href);
  await page.getByRole("button", { name: "See your orders" }).tap();
  await page.getByText("Ready for pickup").waitFor();
});

journey(
  "a drop leads from its countdown over signing in, registering and its place to the purchase",
  "/",
  async ({ page, control }) => {
    // Home would ask to add a passkey.
    await page.addInitScript(() => Reflect.deleteProperty(globalThis, "PublicKeyCredential"));
    await page.context().setGeolocation({ latitude: 53.5, longitude: 10 });
    await getStarted(page);
    const open = () => page.goto(new URL("/p/101206", page.url()).href);
    const enter = page.getByTestId("DROP_ENTER_BUTTON");
    const buy = page.getByTestId("ADD_TO_CART_BUTTON");

    await open();
    const mails = page.getByLabel("may send me news");
    await mails.uncheck({ force: true });
    await enter.tap();
    const signIn = page.getByRole("button", { name: "Sign in" });
    const [wallet] = await Promise.all([page.waitForEvent("popup"), signIn.tap()]);
    await wallet.getByText("Continue as").click();
    await enter.waitFor();
    await Promise.all([
      page.waitForRequest((request) => request.postData()?.includes('"OPTED_OUT"') ?? false),
      enter.tap(),
    ]);
    await page.getByText("You’re in", { exact: true }).waitFor();

    const left = async (unit: string) =>
      Number.parseInt((await page.getByTestId(`DROP_TIMER_${unit}`).textContent()) ?? "", 10);
    const dropSeconds = 60 * (await left("MINUTES")) + (await left("SECONDS")) - 5;
    await control({ dropSeconds });
    await open();
    await enter.tap();
    const check = page.getByRole("button", { name: "Check my location" });
    await check.tap();
    // The browser refuses without a question.
    await page.context().grantPermissions(["geolocation"]);
    await page.getByText("Check again").tap();
    if (await buy.isVisible()) throw new Error("The drop sells to who hasn't shown their place");
    await check.tap();
    await buy.waitFor();
  },
);

journey("the cart tells of a set with the product, and the set what it holds", "/", async ({ page }) => {
  await getStarted(page);
  await page.goto(new URL("/p/102501", page.url()).href);
  await page.getByTestId("ADD_TO_CART_BUTTON").tap();
  await page.getByRole("button", { name: /^See your cart/ }).tap();
  await page.getByTestId("cart-card").getByText("Ember Cast Iron Teapot").tap();
  await page.getByTestId("PRODUCT_CARD_V2_CONTAINER").getByText("Milo Espresso Cup Set").waitFor();
});

journey(
  "a product's pictures open in full size, and a swipe brings the next",
  "/p/100104",
  async ({ page }) => {
    await getStarted(page);
    const pictures = page.getByTestId("MediaCarouselItemImage").filter({ visible: true });
    // Until the product has come there is only its card's.
    await pictures.nth(1).waitFor();
    await pictures.first().tap();
    await page.getByText("1 of 4").waitFor();
    await swipe(page, pictures.first(), { from: 300, to: 40 });
    await page.getByText("2 of 4").waitFor();
    await page.keyboard.press("Escape");
    await page.getByRole("button", { name: "Add to cart" }).waitFor();
  },
);

journey(
  "a product's video stands still while the page is scrolled past it",
  "/p/100106",
  async ({ page, expectErrors }) => {
    // The next video lies with YouTube, which can't be reached from everywhere.
    expectErrors(/youtube/);
    await getStarted(page);
    const pictures = page.getByTestId("MediaCarouselItemImage").filter({ visible: true });
    await pictures.nth(1).waitFor({ state: "attached" });
    await swipe(page, pictures.first(), { from: 300, to: 40 });
    await page.getByLabel("Play the video").tap();
    await page.getByLabel("Pause the video").waitFor();
    await page.getByText("See all reviews").scrollIntoViewIfNeeded();
    await page.getByLabel("Play the video").waitFor({ state: "attached" });
    await page.getByRole("heading", { name: "Milo Cotton Blouse" }).scrollIntoViewIfNeeded();
    await page.getByLabel("Pause the video").waitFor();
  },
);
