import { journey } from "./journey.mts";
import { choosePhoto, signInAsKnownShopper } from "./shopper.mts";

journey(
  "what a product's mini leads to is saved and bought, and lists and cart know it",
  "/p/103108",
  async ({ page, expectErrors }) => {
    // Of the block that breaks.
    expectErrors(/Cannot convert object to primitive value/);
    const bicycle = "Rowan Gravel Bicycle";
    const back = page.getByRole("button", { name: "Back" }).last();
    await signInAsKnownShopper(page);
    const block = page.getByText("hello, Alder Match Football!").last();
    await block.tap();
    const toProduct = page.getByRole("button", { name: "navigateToProduct() with a discount code" });
    await toProduct.tap();
    await page.getByRole("switch", { name: `Remove ${bicycle} from favorites` }).tap();
    // Saved anew, it comes first.
    await page.getByRole("switch", { name: `Add ${bicycle} to favorites` }).tap();
    await page.getByRole("switch", { name: `Remove ${bicycle} from favorites` }).waitFor();
    await page.getByTestId("ADD_TO_CART_BUTTON").last().tap();
    await page.getByRole("button", { name: /^Continue to checkout at Basecamp/ }).tap();
    const checkout = page.frameLocator("iframe").last();
    await checkout.getByText("Discount TEST10").waitFor();
    await checkout.getByRole("button", { name: "Pay now" }).tap();
    await page.getByText("Thanks for your order").waitFor();

    await back.tap();
    // What they had left at another store.
    await page.getByRole("button", { name: "Continue to checkout at Copper Quince" }).waitFor();
    await page
      .getByRole("button", { name: /^Continue to checkout at Basecamp/ })
      .waitFor({ state: "detached" });
    await page.getByRole("button", { name: "Close", exact: true }).last().tap();
    await page.getByRole("button", { name: /^Continue to checkout/ }).waitFor({ state: "detached" });
    await page.getByRole("switch", { name: `Remove ${bicycle} from favorites` }).waitFor();
    await back.tap();
    await page.getByRole("button", { name: "Close Test Mini" }).tap();
    await toProduct.waitFor({ state: "detached" });
    await block.waitFor();

    await page.goto(new URL("/favorites", page.url()).href);
    const first = page.getByText(/^(Rowan Gravel Bicycle|Harbor Cedar Canoe)$/).first();
    await first.and(page.getByText(bicycle)).waitFor();
  },
);

journey(
  "a photo finds a product, which is then among the favorites",
  "/mini/search-image",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.getByRole("button", { name: "Search with a photo" }).tap();
    await choosePhoto(page, "Choose a photo", "Allow access");
    const find = page.getByRole("button", { name: /, \$/ }).first();
    const [title = ""] = (await find.getAttribute("aria-label"))?.split(",") ?? [];
    const heart = page.getByRole("button", { name: `Favorite ${title}`, exact: true }).first();
    const saved = page.waitForResponse((response) => /FavoriteAdd/.test(response.request().postData() ?? ""));
    await heart.tap();
    await heart.and(page.locator("[aria-selected=true]")).waitFor();
    await saved;
    await page.goto(new URL("/favorites", page.url()).href);
    await page.getByText(title).first().waitFor();
  },
);
