import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";

journey("forms can be filled in with a keyboard alone", "/storybook/forms/light", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).click();

  const news = page.getByRole("checkbox", { name: "Send me news about my orders" });
  await news.focus();
  await page.keyboard.press("Space");
  await page.getByRole("checkbox", { name: "Send me news about my orders", checked: false }).waitFor();

  // The button that clears the field goes as soon as the key is pressed.
  await page.getByRole("textbox", { name: "First name" }).focus();
  await page.keyboard.press("Tab");
  await page.getByRole("textbox", { name: "Last name" }).and(page.locator(":focus")).waitFor();

  const card = page.getByRole("textbox", { name: "Card number" });
  await card.focus();
  await page.keyboard.press("Home");
  await page.keyboard.type("519");
  assert.equal(await card.inputValue(), "5194 2424 242");
});

journey(
  "what a swipe uncovers can be had by keyboard, and is no stop before",
  "/orders",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    const focused = (name: string) => page.getByRole("button", { name }).and(page.locator(":focus"));
    const parcel = page.getByRole("button", { name: /^Grandma’s quilt/ });
    await parcel.press("Tab");
    await focused("Show options").press("Enter");
    await focused("Delivered").press("Tab");
    await focused("Archive").press("Enter");
    await parcel.waitFor({ state: "detached" });
  },
);

journey("a choice is one stop of the tab key, and arrows choose in it", "/p/100104", async ({ page }) => {
  await getStarted(page);
  const chosen = (name: string) =>
    page.getByRole("radio", { name, exact: true, checked: true }).and(page.locator(":focus"));
  await page.getByRole("radio", { name: "Sand" }).focus();
  await page.keyboard.press("ArrowRight");
  await chosen("Ink").press("Tab");
  await chosen("XS").press("ArrowRight");
  await chosen("S, Sold out").press("Shift+Tab");
  await chosen("Ink, Sold out").waitFor();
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

journey("the tab key stays in the search that covers the page", "/", async ({ page, control }) => {
  await control({ fields: { "EnabledFlags.experiments": ["e_b5c5ae21=v_151ee815"] } });
  try {
    await getStarted(page);
    await page.getByTestId("search-open").press("Enter");
    await page.getByText("Trending searches").waitFor();
    for (let stop = 0; stop < 3; stop++) {
      await page.keyboard.press("Tab");
      await page.waitForFunction(isFocusSeen);
    }
    await page.keyboard.press("Escape");
    const onPage = page.getByRole("link", { name: /^Notifications/ });
    await onPage.focus();
    await onPage.and(page.locator(":focus")).waitFor();
  } finally {
    await control({ reset: true });
  }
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
