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
