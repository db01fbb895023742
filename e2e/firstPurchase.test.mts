import { journey } from "./journey.mts";
import { getStarted } from "./shopper.mts";

journey(
  "a new shopper confirms their phone, says where they live, and pays",
  "/p/100104",
  async ({ page }) => {
    await getStarted(page);
    await page.getByTestId("swatch-Ink").tap();
    await page.getByTestId("option-M").tap();
    await page.getByTestId("ADD_TO_CART_BUTTON").tap();
    await page.getByRole("button", { name: "Cart", exact: true }).tap();
    await page.getByRole("button", { name: /^Continue to checkout at Ottilie/ }).tap();

    await page.getByLabel("Phone number").fill("(503) 555-0142");
    await page.getByRole("button", { name: "Continue", exact: true }).tap();
    await page.getByText(/\+1\s503\s555\s0142/).waitFor();
    await page.getByTestId("PASSCODE_INPUT_CONTAINER").getByRole("textbox").fill("123456");

    await page.getByLabel("First name").fill("Ada");
    await page.getByRole("button", { name: "Continue", exact: true }).last().tap();
    await page.getByText("Please fill this in.").first().waitFor();
    for (const [label, text] of [
      ["Last name", "Moreau"],
      ["Street address", "12 Alder Lane"],
      ["City", "Portland"],
      ["Postal code", "97205"],
    ] as const) {
      await page.getByLabel(label).fill(text);
    }
    await page.getByRole("button", { name: /^State or province/ }).tap();
    await page.getByRole("radio", { name: "Oregon" }).tap();
    await page.getByRole("button", { name: "Continue", exact: true }).last().tap();

    await page.frameLocator("iframe").getByRole("button", { name: "Pay now" }).tap();
    await page.getByText("Thanks for your order").waitFor();
    await page.getByText("12 Alder Lane").waitFor();
  },
);
