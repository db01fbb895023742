import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { getStarted, mailedLink, openLink, signInAsKnownShopper } from "./shopper.mts";

/** As home's header tells it, in cents, once it is another one than before. */
async function balance(page: Page, before?: number): Promise<number> {
  const button = page.getByRole("button", { name: /^Tovo Cash, \$/ }).first();
  await button.waitFor();
  const cents = Math.round(Number((await button.getAttribute("aria-label"))?.replace(/[^\d.]/g, "")) * 100);
  if (cents !== before) return cents;
  await page.waitForTimeout(100);
  return balance(page, before);
}

journey(
  "a guest follows a campaign's link through mail and phone to the cash",
  "/tovo-cash/campaigns/wallet-gift",
  async ({ page, server }) => {
    await getStarted(page);
    await page.getByText("$3 for your next find").waitFor();
    await page.getByRole("button", { name: "Claim", exact: true }).tap();
    await page.getByLabel("Email").fill("ada@mail.example");
    await page.getByRole("button", { name: "Send link" }).tap();
    await page.getByText("Check your email").waitFor();
    await openLink(page, await mailedLink(server));

    await page.getByTestId("CheckoutAddressFormTextField").fill("(503) 555-0177");
    await page.getByRole("button", { name: "Send code" }).tap();
    await page.getByText("Enter the code").waitFor();
    await page.getByRole("textbox").last().fill("111111");
    await page.getByText("That code isn’t right").waitFor();
    await page.getByRole("textbox").last().fill("123456");
    await page.getByText("$3 is yours").waitFor();

    await page.getByRole("button", { name: "Close" }).tap();
    await openLink(page, new URL("/tovo-cash/campaigns/wallet-gift", page.url()));
    await page.getByText("You’ve claimed this already").waitFor();
  },
);

journey("a voucher's cash comes once, and the balance follows at once", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  const before = await balance(page);
  const voucher = new URL("/tovo-cash/claim?voucher_code=TOVO5", page.url());
  await openLink(page, voucher);
  await page.getByTestId("tovo-cash-collect-cta").dblclick();
  await page.getByText("It’s yours").waitFor();
  await page.getByRole("button", { name: "Close" }).tap();
  assert.equal(await balance(page, before), before + 500);

  await openLink(page, voucher);
  await page.getByTestId("tovo-cash-collect-cta").tap();
  await page.getByText("This voucher has been used").waitFor();
  await page.getByTestId("ALERT_CANCEL").tap();
  await page.getByTestId("ALERT_CANCEL").waitFor({ state: "hidden" });
  await page.getByRole("button", { name: "Close" }).tap();
  assert.equal(await balance(page), before + 500);
});
