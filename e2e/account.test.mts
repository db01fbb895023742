import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper, signOut, withoutPasskeys } from "./shopper.mts";

const openTab = (page: Page, name: string) => page.getByRole("tab", { name }).tap();

journey(
  "whoever comes after a shopper who has signed out sees nothing of them, and gets none of their pushes",
  "/?notifications=authorized",
  async ({ page, server }) => {
    const openSettings = () => page.getByRole("button", { name: "Settings" }).tap();
    const openNotifications = async () => {
      await openSettings();
      await page.getByText("Notifications", { exact: true }).filter({ visible: true }).tap();
    };
    const orderUpdates = page.getByRole("switch", { name: "Order updates" });
    /** Whose pushes come to this phone. */
    const findNotified = async () => {
      const { devices, users } = await (await fetch(`${server}/control`)).json();
      return users[devices?.browser?.userId]?.email;
    };

    await withoutPasskeys(page);
    await getStarted(page);
    await openTab(page, "Account");
    const [wallet] = await Promise.all([
      page.waitForEvent("popup"),
      page.getByRole("button", { name: "Sign in", exact: true }).tap(),
    ]);
    await wallet.getByText("Continue as").click();
    await page.getByText("maya@mail.example").waitFor();
    await openTab(page, "Orders");
    await page.getByText("Ready for pickup").filter({ visible: true }).first().waitFor();
    await openTab(page, "Account");
    await openNotifications();
    await orderUpdates.and(page.getByRole("switch", { checked: true })).tap();
    await orderUpdates.and(page.getByRole("switch", { checked: false })).waitFor();
    await page.getByRole("button", { name: "Back" }).last().tap();
    await page.getByText("Payment and addresses", { exact: true }).tap();
    await page.getByText(/4242/).filter({ visible: true }).first().waitFor();
    while ((await findNotified()) !== "maya@mail.example") await page.waitForTimeout(100);
    await signOut(page);

    await getStarted(page);
    await page.getByTestId("feed").getByText("Picked for you").waitFor();
    assert.notEqual(await findNotified(), "maya@mail.example");
    // One that was on its way already.
    const late = { isOpened: true, data: { push_type: "OrderShipped", push_id: "p", order_id: "10" } };
    await page.evaluate((detail) => dispatchEvent(new CustomEvent("push", { detail })), late);
    await page.getByText("We couldn’t find that order").waitFor();
    await page.getByRole("button", { name: "OK", exact: true }).tap();

    await openTab(page, "Account");
    await page.getByTestId("guest-sign-in-card").waitFor();
    await openNotifications();
    await orderUpdates.and(page.getByRole("switch", { checked: true })).waitFor();
    await openTab(page, "Orders");
    await page.getByRole("tab", { name: "Orders", selected: true }).waitFor();
    await page.waitForLoadState("networkidle");
    // Screens that are covered count too.
    for (const trace of [/maya/i, /4242/, "Ready for pickup", "Out for delivery", "Log out"]) {
      assert.equal(await page.getByText(trace).count(), 0, String(trace));
    }
  },
);

journey("a partner is connected on its own page, and revoked for good", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  const openConnections = async () => {
    await openTab(page, "Account");
    await page.getByRole("button", { name: "Settings" }).tap();
    await page.getByText("Connected accounts", { exact: true }).tap();
    await page.getByText("Connect another", { exact: true }).waitFor();
  };
  const offered = page.getByTestId("available_connection_row").filter({ hasText: "Amazon" });
  const answerPartner = async (answer: string) => {
    const [partner] = await Promise.all([
      page.waitForEvent("popup"),
      page.getByRole("button", { name: "Continue", exact: true }).tap(),
    ]);
    await partner.getByText(answer, { exact: true }).click();
  };

  await openConnections();
  await offered.tap();
  await answerPartner("Refuse");
  await page.getByTestId("Toast").getByText("Nothing was shared").waitFor();
  await answerPartner("Allow");
  await offered.waitFor({ state: "hidden" });
  await page.getByText("Amazon", { exact: true }).tap();
  await page.getByRole("button", { name: "Revoke access" }).tap();
  await offered.waitFor();

  await page.goto(new URL("/", page.url()).href);
  await openConnections();
  await offered.waitFor();
  assert.equal(await page.getByText("Amazon", { exact: true }).count(), 1);
});

journey(
  "sizes stay for a shopper and their child, until the account is deleted",
  "/",
  async ({ page, control }) => {
    const openSettings = async () => {
      await openTab(page, "Account");
      await page.getByRole("button", { name: "Settings" }).tap();
    };
    const openSizes = async () => {
      await openSettings();
      await page.getByText("Sizes and preferences", { exact: true }).tap();
      await page.getByTestId("add-profile-chip").waitFor();
    };
    const shoes = page.getByTestId("edit-attribute-row-SHOE_SIZE").filter({ visible: true });
    const save = () => page.getByRole("button", { name: "Save", exact: true }).tap();
    const openChild = () => page.getByRole("button", { name: "Juniper", exact: true }).tap();

    await signInAsKnownShopper(page);
    await openSizes();
    await page.getByRole("button", { name: "Add Sizes" }).tap();
    await page.getByTestId("option-8.5").tap();
    await save();
    await shoes.getByText("8.5", { exact: true }).waitFor();
    await openChild();
    await shoes.getByText("12.5", { exact: true }).tap();
    await page.getByTestId("option-12.5").tap();
    await page.getByTestId("option-12").tap();
    await save();
    await shoes.getByText("12", { exact: true }).waitFor();

    await page.goto(new URL("/", page.url()).href);
    await openSizes();
    await shoes.getByText("8.5", { exact: true }).waitFor();
    await openChild();
    await shoes.getByText("12", { exact: true }).waitFor();

    // Who still pays in instalments has to stay.
    const switches = { fields: { "PayUserInfo.hasInstallments": false } };
    await control(switches);
    await page.goto(new URL("/", page.url()).href);
    await openSettings();
    await page.getByText("Delete account", { exact: true }).tap();
    await page.getByRole("button", { name: "Delete account", exact: true }).last().tap();
    await page.getByLabel("Code of 6 digits").fill("123456");
    await page.getByText("Your account is being deleted").waitFor();
    await page.getByTestId("DELETE_ACCOUNT_CONFIRMATION_CLOSE").tap();

    await getStarted(page);
    await openTab(page, "Account");
    await page.getByTestId("guest-sign-in-card").waitFor();
    const traces = await page.evaluate(() => JSON.stringify({ ...localStorage }).match(/maya|juniper/gi));
    assert.equal(traces, null);
  },
);
