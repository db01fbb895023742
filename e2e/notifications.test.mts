import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";

const push = { title: "On its way", data: { push_type: "OrderShipped", push_id: "p", order_id: "1" } };

journey(
  "a push that starts the app opens its order, with home below",
  `/?push=${encodeURIComponent(JSON.stringify(push))}`,
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.getByText("Order #1132 · On its way").waitFor();
    await page.goBack();
    await page.getByTestId("tab-item-Home").waitFor();
    await page.getByText("Order #1132 · On its way").waitFor({ state: "hidden" });
  },
);

journey("a push that comes in marks the orders tab until it is opened", "/", async ({ page }) => {
  await getStarted(page);
  const orders = page.getByTestId("tab-item-Orders");
  const mark = orders.getByTestId("animated-badge-container");
  await orders.waitFor();
  await page.evaluate((detail) => dispatchEvent(new CustomEvent("push", { detail })), push);
  await mark.and(page.locator(":not([aria-hidden=true])")).waitFor();
  await orders.tap();
  await mark.and(page.locator("[aria-hidden=true]")).waitFor({ state: "attached" });
});

journey(
  "notices read long ago open below their heading, and fold again",
  "/",
  async ({ page, expectErrors }) => {
    // One has lost its picture.
    expectErrors(/404/);
    await signInAsKnownShopper(page);
    await page.getByRole("button", { name: "Notifications" }).tap();
    const older = page.getByRole("button", { name: "Older" });
    const teapot = page.getByText("A teapot costs less");
    await older.tap();
    await teapot.waitFor();
    await older.tap();
    await teapot.waitFor({ state: "hidden" });
  },
);
