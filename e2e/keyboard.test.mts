import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { getStarted } from "./shopper.mts";

journey("forms can be filled in with a keyboard alone", "/storybook/forms/light", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).click();

  const news = page.getByRole("checkbox", { name: "Send me news about my orders" });
  await news.focus();
  await page.keyboard.press("Space");
  await page.getByRole("checkbox", { name: "Send me news about my orders", checked: false }).waitFor();

  const card = page.getByRole("textbox", { name: "Card number" });
  await card.focus();
  await page.keyboard.press("Home");
  await page.keyboard.type("519");
  assert.equal(await card.inputValue(), "5194 2424 242");
});

journey("a closed row's buttons are no stop of the tab key", "/storybook/states/light", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).click();
  await page.getByRole("button", { name: "Bring it back" }).focus();
  await page.keyboard.press("Shift+Tab");
  const stop = await page.evaluate(() => document.activeElement?.textContent);
  assert.doesNotMatch(stop ?? "", /Remove/);
});

function isFocusSeen() {
  const stop = document.activeElement ?? document.body;
  const { x, y, width, height } = stop.getBoundingClientRect();
  return stop.contains(document.elementFromPoint(x + width / 2, y + height / 2));
}

journey("the tab key stays in the tab that is shown", "/", async ({ page }) => {
  await getStarted(page);
  await page.getByRole("button", { name: "Notifications" }).waitFor();
  await page.getByRole("tab", { name: "Orders" }).tap();
  await page.getByRole("button", { name: "Search your orders" }).focus();
  // Home's last controls stand right before.
  await page.keyboard.press("Shift+Tab");
  assert.ok(await page.evaluate(isFocusSeen));
});

journey(
  "no bar covers what the tab key reaches, and the way back leads to the row that was left",
  "/account",
  async ({ page }) => {
    await getStarted(page);
    const row = page.getByRole("button", { name: "Currency" });
    await page.keyboard.press("Tab");
    await page.getByRole("button", { name: "Settings" }).press("Enter");
    await row.press("Enter");
    await page.getByRole("radio", { name: "Show prices in USD", checked: true }).focus();
    for (let stop = 0; stop < 20; stop++) {
      await page.keyboard.press("Tab");
      await page.waitForFunction(isFocusSeen);
    }
    await page.getByRole("button", { name: "Back" }).first().press("Enter");
    await row.and(page.locator(":focus")).waitFor();
  },
);
