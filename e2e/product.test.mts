import { journey } from "./journey.mts";
import { getStarted } from "./shopper.mts";

journey("a merchant's description opens whole, and its links lead on", "/", async ({ page }) => {
  await getStarted(page);
  await page.goto(new URL("/p/100104", page.url()).href);
  await page.getByRole("button", { name: "Read more" }).tap();
  await page.getByText("Made to be worn").waitFor();
  await page.frameLocator('[data-testid="HtmlViewTable"]').getByText("108 cm").waitFor();
  await page.getByText("Send one back").tap();
  await page.frameLocator("iframe[src]").getByText("Send it back within 30 days").waitFor();
});
