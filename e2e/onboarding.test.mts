import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { announcementButton, scrollToAnnouncement } from "./announcement.mts";
import { journey } from "./journey.mts";
import { getStarted, startButton, withoutPasskeys } from "./shopper.mts";

const openTab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
const toast = (page: Page, text: string) => page.getByTestId("Toast").getByText(text);

/** Also steps that the app doesn't have. */
const chooseSteps = (page: Page, steps: string) =>
  page.evaluate((flow) => localStorage.setItem("forcedOnboardingFlow", JSON.stringify(flow)), steps);

journey(
  "an order whose link was opened first is there after the onboarding, which was closed in the middle",
  "/",
  async ({ page, server, expectErrors }) => {
    // The store's site has none.
    expectErrors(/favicon/);
    await startButton(page).waitFor();
    await chooseSteps(page, "LATER_STEP,GET_STARTED,GENDER_PREFERENCES");
    const app = page.url();
    await page.goto(`${server}/shops/saltgrass-row/status`);
    const link = (await page.getByText("Open in Tovo").getAttribute("href")) ?? "";
    await page.goto(new URL(link.replace("tovoapp://", "/"), app).href);
    await startButton(page).waitFor();
    await page.reload();
    await startButton(page).click();
    await toast(page, "Your order from Saltgrass Row is here").waitFor();
    await openTab(page, "Orders");
    await page.getByRole("button", { name: /^Saltgrass Row/ }).waitFor();
  },
);

journey(
  "a copied code brings its order into the app, and is gone",
  "/",
  async ({ page, server, expectErrors }) => {
    expectErrors(/favicon/);
    await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    const app = page.url();
    await startButton(page).click();
    await page.getByRole("tablist").waitFor();
    await page.goto(`${server}/shops/pimm-harrowgate/status`);
    await page.getByRole("button", { name: "Copy the code" }).click();
    await page.getByText("Copied").waitFor();
    await page.goto(new URL("/buyer-token", app).href);
    await toast(page, "is here").waitFor();
    await page.waitForFunction(async () => (await navigator.clipboard.readText()) === "");
  },
);

journey(
  "a new user with a copied code, who closes the app on the way, has the orders of their mailbox until they remove it",
  "/",
  async ({ page, server, expectErrors }) => {
    expectErrors(/favicon/);
    await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    await withoutPasskeys(page);
    await startButton(page).waitFor();
    await chooseSteps(page, "GET_STARTED,CLIPBOARD,CONNECT_SOURCE_BRAND_UPLIFT,WEB_SIGN_IN,CONNECT_GOOGLE");
    const app = page.url();
    const goTo = (path: string) => page.goto(new URL(path, app).href);
    await page.goto(`${server}/shops/pimm-harrowgate/status`);
    await page.getByRole("button", { name: "Copy the code" }).click();
    await page.getByText("Copied").waitFor();
    await page.goto(app);
    await startButton(page).click();
    await page.getByText("Your order is here").waitFor();
    const skip = page.getByRole("button", { name: "Not now" });
    await skip.waitFor();
    await page.reload();
    const [wallet] = await Promise.all([page.waitForEvent("popup"), skip.click()]);
    await wallet.getByText("Continue as").click();
    await page.getByRole("link", { name: "Connect Gmail" }).click();

    await openTab(page, "Orders");
    const orders = page.getByTestId("orders_list");
    await orders.getByRole("button", { name: /^Pimm Harrowgate/ }).waitFor();
    const fromMail = page
      .getByRole("button", { name: /^Saltgrass Row/ })
      .filter({ visible: true })
      .first();
    // The server takes a while to read the mail.
    while (!(await fromMail.isVisible())) {
      const answered = page.waitForResponse(
        (it) => !!it.request().postData()?.includes("DeliveriesOrdersList"),
      );
      await goTo("/orders");
      await answered;
      await orders.getByText("Past orders").waitFor();
    }
    await goTo("/");
    await fromMail.waitFor();

    await openTab(page, "Account");
    await page.getByRole("button", { name: "Settings" }).tap();
    await page.getByText("Connected accounts", { exact: true }).tap();
    const mailbox = page.getByText("maya.lindqvist@gmail.example");
    await mailbox.tap();
    await page.getByRole("button", { name: "Disconnect", exact: true }).tap();
    await page.getByTestId("MODAL_ALERT_BOX").getByText("Disconnect", { exact: true }).tap();
    await page.getByTestId("Toast").getByText("Gmail is no longer connected").waitFor();
    await mailbox.first().waitFor({ state: "detached" });
    await openTab(page, "Orders");
    await orders.getByText("Needs your attention").waitFor();
    assert.equal(await page.getByText(/Gmail lets us/).count(), 0);

    await goTo("/add_delivery");
    await page.getByText("Let packages come by themselves").waitFor();
    assert.equal(await page.getByText("Find the number in your mail").count(), 0);
    await goTo("/connect_account/gmail_or_outlook");
    await page.getByText("maya@mail.example").waitFor();
    assert.equal(await mailbox.count(), 0);
    await goTo("/");
    await page.getByTestId("feed").getByText("Picked for you").waitFor();
    await scrollToAnnouncement(page);
    await page.getByTestId(announcementButton).filter({ hasText: "Orders from elsewhere?" }).waitFor();
  },
);

/** Where guests can sign in, and what they find there once they have. */
for (const [tab, found] of [
  ["Orders", "Ready for pickup"],
  ["Account", "maya@mail.example"],
] as const) {
  journey(`a guest signs in from ${tab}, at the second try, and is back there`, "/", async ({ page }) => {
    await getStarted(page);
    await page.getByRole("tab", { name: tab }).click();
    for (const choice of [undefined, "Continue as"]) {
      const [wallet] = await Promise.all([
        page.waitForEvent("popup"),
        page.getByRole("button", { name: "Sign in", exact: true }).click(),
      ]);
      if (choice) await wallet.getByText(choice).click();
      else await wallet.close();
      await page.getByRole("tab", { name: tab, selected: true }).waitFor();
    }
    await page.getByText(found).first().waitFor();
  });
}
