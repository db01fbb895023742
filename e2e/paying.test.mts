import { journey } from "./journey.mts";
import { addRobeToCart, signInAsKnownShopper } from "./shopper.mts";

journey("a known shopper pays for a cart, and sees the order confirmed", "/", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.goto(new URL("/p/100104", page.url()).href);
  await addRobeToCart(page);
  await page.getByRole("button", { name: /^Continue to checkout at Ottilie/ }).tap();

  const checkout = page.frameLocator("iframe");
  await checkout.getByText("$94.00").last().waitFor();
  await checkout.getByRole("button", { name: "Pay now" }).tap();
  await page.getByText("Thanks for your order").waitFor();
  await page.getByText(/^Order #\d+$/).waitFor();
  await page.getByText(/···· \d{4}$/).waitFor();

  await page.getByRole("button", { name: "Back" }).first().tap();
  await page
    .getByRole("button", { name: /^Ottilie & Wrenfield, / })
    .first()
    .tap();
  await page.getByText("48 Larch Street Apartment 5").last().waitFor();

  // Nothing is left to pay.
  // What they had left at another store.
  await page
    .getByRole("button", { name: "Cart", exact: true })
    .getByText("3", { exact: true })
    .first()
    .waitFor();
});

journey("an order's plan tells what is due, and its terms can be read", "/order/10", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByRole("button", { name: "See your payment plan" }).tap();
  await page.getByText("Autopay with Visa ending in 4242").waitFor();
  const document = page.frameLocator("iframe");
  for (const [row, text] of [
    ["Loan terms", "You can pay early"],
    ["Credit service agreement", "For residents of West Virginia"],
  ] as const) {
    await page.getByRole("button", { name: row }).tap();
    await document.getByText(text).waitFor();
    await page.getByRole("button", { name: "Close" }).tap();
    await document.getByText(text).waitFor({ state: "detached" });
  }
  await page.getByText("Total of payments").waitFor();
});

journey("an instalment is paid from the orders tab, and then by itself", "/orders", async ({ page }) => {
  await signInAsKnownShopper(page);
  const overdue = page.getByRole("button", { name: /^Overdue, .*Skipstone/ });
  await overdue.tap();
  await page.getByRole("button", { name: "Make a payment" }).tap();
  await page.getByRole("button", { name: "Pay $44.50" }).tap();
  await page.getByText("You paid $44.50 with VISA 4242.").waitFor();
  await page.getByTestId("InstallmentPaymentSuccessfulView").getByLabel("Paid $89.00").waitFor();
  await page.getByRole("button", { name: "Done" }).tap();

  const autopay = page.getByRole("switch", { name: "Pay automatically" });
  await page.getByRole("button", { name: /^Autopay/ }).tap();
  await page.getByRole("button", { name: "Visa ending in 4242" }).tap();
  await page.getByRole("radio", { name: "Mastercard ending in 4444" }).tap();
  await autopay.tap();
  await page.frameLocator("iframe").getByRole("button", { name: "Approve" }).tap();
  await page.getByText(/^Each installment is paid/).waitFor();
  await page.getByRole("button", { name: "Back" }).last().tap();
  await page.getByText("Mastercard ending in 4444", { exact: true }).waitFor();

  await page.getByTestId("installments-order").tap();
  await page.getByText("$44.50 will be paid on", { exact: false }).last().waitFor();
  await page.goto(new URL("/orders", page.url()).href);
  await page.getByText("Upcoming payments").waitFor();
  await overdue.waitFor({ state: "detached" });
});
