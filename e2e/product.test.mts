import { journey } from "./journey.mts";
import { getStarted, signInAsKnownShopper } from "./shopper.mts";

journey("a merchant's description opens whole, and its links lead on", "/", async ({ page }) => {
  await getStarted(page);
  await page.goto(new URL("/p/100104", page.url()).href);
  await page.getByRole("button", { name: "Read more" }).tap();
  await page.getByText("Made to be worn").waitFor();
  await page.frameLocator('[data-testid="HtmlViewTable"]').getByText("108 cm").waitFor();
  await page.getByText("Send one back").tap();
  await page.frameLocator("iframe[src]").getByText("Send it back within 30 days").waitFor();
});

journey(
  "a drop sells to who has registered, and each link's token counts for its own drop",
  "/",
  async ({ page }) => {
    await signInAsKnownShopper(page);
    const open = (path: string) => page.goto(new URL(path, page.url()).href);
    await open("/p/101006?registrationToken=reject");
    await page.getByRole("button", { name: "Enter the drop" }).tap();
    await page.getByText("You’re not in this time").waitFor();

    await open("/p/101002");
    await page.getByRole("button", { name: "Enter the drop" }).tap();
    await page.getByText("You’re almost in").waitFor();

    await open("/p/101006");
    await page.getByRole("button", { name: "Try again" }).tap();
    await page.getByText("You’re almost in").waitFor();
    await open("/p/101006");
    await page.getByTestId("ADD_TO_CART_BUTTON").waitFor();
  },
);

journey("delivery is told for the address that it goes to", "/p/100104", async ({ page }) => {
  await signInAsKnownShopper(page);
  await page.getByText(/^Free delivery by/).waitFor();
  await page.getByTestId("shipping-location-selector").tap();
  await page.getByText("1210 Old Mill Road").tap();
  await page.getByText(/^Here by .* for \$12\.00$/).waitFor();
  await page.goto(new URL("/p/100202", page.url()).href);
  await page.getByText("The store doesn’t send this to your address").waitFor();
});
