import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { addRobeToCart, getStarted, signInAsKnownShopper } from "./shopper.mts";

journey(
  "a known shopper has parcels sent elsewhere, deletes an address, and adds one abroad",
  "/",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    await page.goto(new URL("/pay_settings", page.url()).href);
    await page.getByRole("button", { name: /1210 Old Mill Road/ }).tap();
    await page.getByText("Make default").tap();
    await page.getByRole("button", { name: /1210 Old Mill Road.*Default/ }).waitFor();

    await page.getByRole("button", { name: /48 Larch Street/ }).tap();
    await page.getByText("Delete address").tap();
    await page.getByRole("button", { name: "Delete", exact: true }).tap();
    await page.getByRole("button", { name: /48 Larch Street/ }).waitFor({ state: "detached" });

    await page.getByText("Add an address").tap();
    await page.getByLabel("First name").fill("");
    await page.getByText("Save address").tap();
    // The form is longer than the screen, and its button stands at the end.
    await page.waitForFunction(() => {
      const field = document.querySelector('[aria-label="First name"]');
      return field && field.getBoundingClientRect().top > 0;
    });
    await page.getByLabel("First name").fill("Maya");
    await page.getByRole("button", { name: /^Country,/ }).tap();
    await page.getByRole("radio", { name: /Hong Kong/ }).tap();
    await page.getByLabel("City").waitFor({ state: "detached" });
    await page.getByRole("button", { name: "Street address" }).tap();
    await page.getByTestId("AutocompleteTextField").pressSequentially("18 A");
    await page.getByText("18 Alder Path").tap();
    await page.getByLabel(/^Phone number/).fill("+44 7700 900123");
    await page.getByRole("button", { name: /United Kingdom$/ }).waitFor();
    await page.getByText("Save address").tap();
    await page.getByRole("button", { name: "Maya Lindqvist 18 Alder Path KL, HK" }).waitFor();
  },
);

journey(
  "the address of an earlier order is seen from its top once it is taken, in very large text too",
  "/p/100104?fontScale=2",
  async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 640 });
    await getStarted(page);
    await addRobeToCart(page);
    await page.getByRole("button", { name: /^Continue to checkout at Ottilie/ }).tap();
    await page.getByLabel("Phone number").fill("(503) 555-0142");
    await page.getByRole("button", { name: "Continue", exact: true }).tap();
    await page.getByTestId("PASSCODE_INPUT_CONTAINER").getByRole("textbox").fill("123456");

    const address = page.getByRole("button", { name: /48 Larch Street/ });
    await address.tap();
    await page.getByLabel("First name").waitFor();
    const place = await address.boundingBox();
    assert(place && place.y > 0, `It stands at ${place?.y}`);
  },
);
