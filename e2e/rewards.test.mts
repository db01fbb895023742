import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { addRobeToCart, getStarted, mailedLink, openLink, signInAsKnownShopper } from "./shopper.mts";

/** As home's header tells it, in cents, once it is another one than before. */
async function balance(page: Page, before?: number): Promise<number> {
  const button = page.getByRole("button", { name: /^Tovo Cash, \$/ }).first();
  await button.waitFor();
  const cents = Math.round(Number((await button.getAttribute("aria-label"))?.replace(/[^\d.]/g, "")) * 100);
  if (cents !== before) return cents;
  await page.waitForTimeout(100);
  return balance(page, before);
}

/** With an address and a card, so that the next page is the store's checkout. */
async function fillWallet(page: Page) {
  await page.getByRole("button", { name: "Street address" }).tap();
  await page.getByTestId("AutocompleteTextField").pressSequentially("Ald");
  await page.getByText("12 Alder Lane, Portland").tap();
  await page.getByLabel("First name").fill("Ada");
  await page.getByLabel("Last name").fill("Moreau");
  await page.getByRole("button", { name: "Continue", exact: true }).last().tap();
  await page.getByLabel("Card number").fill("4100000000003104");
  await page.getByLabel("Expiry").pressSequentially("349");
  await page.getByLabel("Security code").fill("987");
  await page.getByLabel("Name on card").fill("Ada Moreau");
  await page.getByRole("button", { name: "Save card and continue" }).tap();
  await page.frameLocator("iframe").getByRole("button", { name: "Approve" }).tap();
}

journey(
  "a guest follows a campaign's link through mail and phone to the cash, and pays with it",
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
    await page.getByRole("button", { name: "Use another number" }).tap();
    await page.getByTestId("CheckoutAddressFormTextField").fill("(503) 555-0178");
    await page.getByRole("button", { name: "Send code" }).tap();
    await page.getByText(/555-0178/).waitFor();
    await page.getByRole("textbox").last().fill("123456");
    await page.getByText("$3 is yours").waitFor();

    await page.getByRole("button", { name: "Close" }).tap();
    await openLink(page, new URL("/tovo-cash/campaigns/wallet-gift", page.url()));
    await page.getByText("You’ve claimed this already").waitFor();

    await page.goto(new URL("/p/100104", page.url()).href);
    await addRobeToCart(page);
    await page.getByRole("button", { name: /^Continue to checkout at Ottilie/ }).tap();
    await fillWallet(page);
    const checkout = page.frameLocator("iframe");
    const cash = checkout.getByLabel(/with your Tovo Cash$/);
    await cash.check();
    const [spent] = (await checkout.locator("label").innerText()).match(/\$[\d.]+/) ?? [];
    const [earned] =
      (await checkout.getByText(/^This order brings you/).innerText()).match(/\$[\d.]+\d/) ?? [];
    assert(spent && earned);
    await checkout.getByRole("button", { name: "Pay now" }).tap();

    await page.getByText("Thanks for your order").waitFor();
    await page.getByText(spent, { exact: true }).filter({ visible: true }).first().waitFor();
    await page.getByText(`You earned ${earned} in Tovo Cash`).waitFor();
    await page.getByRole("button", { name: "View receipt" }).tap();
    await page.getByLabel(`Tovo Cash, ${spent}`, { exact: true }).first().waitFor();
    // What is shared of the receipt is a copy behind it.
    await page.getByText(`You earned ${earned} in Tovo Cash`).filter({ visible: true }).first().tap();
    await page.getByRole("button", { name: new RegExp(`^Spent\\s+-\\${spent}\\s+Ottilie`) }).waitFor();
    await page
      .getByRole("button", { name: new RegExp(`^Earned\\s+\\${earned}\\s+Ottilie.*Pending`) })
      .waitFor();
    // Home's header, behind these pages.
    await page
      .getByLabel(/^Tovo Cash, \$0\.00/)
      .first()
      .waitFor({ state: "attached" });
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

journey("a refund gives back the cash that paid for the order", "/", async ({ page, control }) => {
  await signInAsKnownShopper(page);
  const before = await balance(page);
  await control({ refundOrder: "1" });
  await page
    .getByRole("button", { name: /^Tovo Cash, \$/ })
    .first()
    .tap();
  await page
    .getByRole("button", { name: /^Tovo Cash/ })
    .last()
    .tap();
  await page
    .getByRole("button", { name: /^Refunded\s+\+?\$5\.00\s+Ottilie/ })
    .first()
    .waitFor();
  await page.goto(new URL("/", page.url()).href);
  assert.equal(await balance(page, before), before + 500);
});

journey("a guest signs in for a promotion's cash", "/promotion/claim/spring-perk", async ({ page }) => {
  await getStarted(page);
  const signIn = page.getByRole("button", { name: "Sign in", exact: true });
  const [wallet] = await Promise.all([page.waitForEvent("popup"), signIn.tap()]);
  await wallet.getByText("Continue as").click();
  await page.getByText("You’ve claimed $3.00 in Tovo Cash").first().waitFor();
  await signIn.waitFor({ state: "hidden" });
});

journey("cash that ends soon keeps clear of home's logo on the smallest phone", "/", async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await signInAsKnownShopper(page);
  // The words stay for some seconds only.
  const space = await page.waitForFunction(() => {
    const find = (name: string) =>
      [...document.querySelectorAll(`[aria-label^="${name}"]`)].find((each) => !each.closest("[inert]"));
    const [logo, cash] = [find("Tovo"), find("Tovo Cash")];
    if (!logo || !cash?.textContent?.includes("ends soon")) return;
    return { space: cash.getBoundingClientRect().left - logo.getBoundingClientRect().right };
  });
  assert.ok((await space.evaluate((found) => found?.space ?? 0)) >= 8);
});
