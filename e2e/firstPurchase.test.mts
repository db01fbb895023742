import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { addRobeToCart, getStarted } from "./shopper.mts";

journey(
  "a new shopper confirms their phone, finds their address while typing, adds a card, and pays with it",
  "/p/100104",
  async ({ page }) => {
    await getStarted(page);
    await addRobeToCart(page);
    await page.getByRole("button", { name: /^Continue to checkout at Ottilie/ }).tap();

    await page.getByLabel("Phone number").fill("(503) 555-0142");
    await page.getByRole("button", { name: "Continue", exact: true }).tap();
    await page.getByText(/\+1\s503\s555\s0142/).waitFor();
    await page.getByTestId("PASSCODE_INPUT_CONTAINER").getByRole("textbox").fill("123456");

    await page.getByRole("button", { name: "Street address" }).tap();
    await page.getByTestId("AutocompleteTextField").pressSequentially("Ald");
    await page.getByText("12 Alder Lane, Portland").tap();
    await page.getByLabel("First name").fill("Ada");
    const proceed = page.getByRole("button", { name: "Continue", exact: true }).last();
    await proceed.tap();
    await page.getByText("Please fill this in.").first().waitFor();
    await page.getByLabel("Last name").fill("Moreau");
    await page.getByText("Edit", { exact: true }).tap();
    await page.getByLabel("Postal code").fill("9720");
    await page.getByLabel("First name").scrollIntoViewIfNeeded();
    await proceed.tap();
    // The button stays in sight while the field doesn't.
    await page.waitForFunction(() => {
      const [field] = document.querySelectorAll('[aria-label="Postal code"]');
      return field && field.getBoundingClientRect().bottom < innerHeight - 100;
    });
    await page.getByText("There is no such postal code.").waitFor();
    await page.getByLabel("Postal code").fill("97204");
    await proceed.tap();

    const sent: string[] = [];
    page.on("request", (request) => {
      if (!request.url().endsWith("/sessions")) sent.push(request.url() + request.postData());
    });
    await page.getByLabel("Card number").fill("4100000000003104");
    await page.getByLabel("Expiry").pressSequentially("349");
    await page.getByLabel("Security code").fill("987");
    await page.getByLabel("Name on card").fill("Ada Moreau");
    const save = page.getByRole("button", { name: "Save card and continue" });
    const bank = page.frameLocator("iframe");
    await save.tap();
    await bank.getByRole("button", { name: "Refuse" }).tap();
    await page.getByText("Your bank didn’t confirm").waitFor();
    await save.tap();
    await bank.getByRole("button", { name: "Approve" }).tap();

    await page.frameLocator("iframe").getByRole("button", { name: "Pay now" }).tap();
    await page.getByText("Thanks for your order").waitFor();
    await page.getByText("12 Alder Lane").waitFor();
    await page.getByText("···· 3104").waitFor();

    // All of it is in the wallet from now on, though the shopper is still a guest.
    await page.goto(new URL("/pay_settings", page.url()).href);
    await page.getByRole("button", { name: "Visa, ends in 3104" }).waitFor();
    await page.getByRole("button", { name: /12 Alder Lane/ }).waitFor();

    const stored = await page.evaluate(() => JSON.stringify(localStorage));
    for (const text of [stored, ...sent]) assert.doesNotMatch(text, /4100 ?0000 ?0000 ?3104/);
  },
);
