import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";

const openTab = (page: Page, name: string) => page.getByRole("tab", { name }).tap();

journey("whoever comes after a shopper who has signed out sees nothing of them", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await openTab(page, "Orders");
  await page.getByText("Out for delivery").first().waitFor();
  await openTab(page, "Account");
  await page.getByText("maya@mail.example").waitFor();
  await page.getByRole("button", { name: "Settings" }).tap();
  await page.getByText("Log out", { exact: true }).tap();
  await page.getByTestId("MODAL_ALERT_BOX").getByText("Log out", { exact: true }).tap();

  await getStarted(page);
  await openTab(page, "Account");
  await page.getByTestId("guest-sign-in-card").waitFor();
  await page.getByRole("button", { name: "Settings" }).tap();
  await page.getByText("Privacy", { exact: true }).waitFor();
  await openTab(page, "Orders");
  await page.getByRole("tab", { name: "Orders", selected: true }).waitFor();
  await page.waitForLoadState("networkidle");
  // Screens that are covered count too.
  for (const trace of [/maya/i, /4242/, "Out for delivery", "Log out"]) {
    assert.equal(await page.getByText(trace).count(), 0, String(trace));
  }
});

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
