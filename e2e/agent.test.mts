import assert from "node:assert/strict";
import { scrollFeedToText } from "./announcement.mts";
import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";
import { swipe } from "./swipe.mts";

journey(
  "a question leads to a product, the cart and the payment, and its conversation stays until it is deleted",
  "/",
  async ({ page, control }) => {
    await control({ fields: { "EnabledFlags.features": ["f_81cb0eb1"] } });
    const answers = page.frameLocator("iframe[data-testid=agent-page]").last();
    const ask = async (question: string) => {
      await page.getByTestId("search-open").last().tap();
      // The input has the focus already.
      await page.getByRole("button", { name: "Close the search" }).last().waitFor({ state: "attached" });
      await page.keyboard.type(question);
      await page.keyboard.press("Enter");
      await answers.getByText(question, { exact: true }).waitFor();
    };
    try {
      await signInAsKnownShopper(page);
      await ask("Which boots last?");
      await answers.getByRole("button", { name: "Harbor Chelsea Boot", exact: true }).click();
      await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
      await ask("And which coats go with them?");
      assert.equal(await answers.getByText("Which boots last?").count(), 1);

      await answers.getByRole("button", { name: "Add to cart" }).last().click();
      await answers.getByRole("button", { name: "Buy now" }).last().click();
      await page.frameLocator("iframe").last().getByRole("button", { name: "Pay now" }).waitFor();

      await page.goto(new URL("/", page.url()).href);
      const onHome = page.getByTestId("feed").getByText("Which boots last?");
      await page.getByTestId("feed").getByText("Picked for you").waitFor();
      await scrollFeedToText(page, "Which boots last?");
      await onHome.tap();
      await answers.getByText("And which coats go with them?").waitFor();

      await page.getByRole("button", { name: "Threads", exact: true }).last().tap();
      const row = page.getByText("Which boots last?").last();
      await swipe(page, row, { from: 180, to: -20 });
      await page.getByRole("button", { name: "Delete chat" }).last().tap();
      await page.getByRole("dialog").getByRole("button", { name: "Delete chat" }).tap();
      await row.waitFor({ state: "hidden" });
      // The bar shows only the tab that is open, until it is asked for the others.
      await page.getByTestId("tab-item-Home").last().tap();
      await page.getByTestId("tab-item-Orders").last().waitFor();
      await page.getByTestId("tab-item-Home").last().tap();
      await page.getByTestId("feed").getByText("A coat for rainy days").waitFor();
      assert.equal(await onHome.count(), 0);
    } finally {
      await control({ reset: true });
    }
  },
);

journey("the assistant's chat answers with products, and another question follows", "/", async ({ page }) => {
  await getStarted(page);
  await page.goto(new URL("/categories", page.url()).href);
  await page.getByRole("search").last().tap();
  await page.getByTestId("wembo-row").last().tap();
  for (const question of ["Waterproof boots", "Linen shirts"]) {
    await page.getByPlaceholder("Ask for anything").fill(question);
    await page.getByTestId("send-message-button").tap();
    await page.getByRole("button", { name: "Dislike" }).last().tap();
  }
  await page
    .getByRole("button", { name: /Hiking Boot/ })
    .first()
    .tap();
  await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
});
