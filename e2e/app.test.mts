import { journey } from "./journey.mts";

journey("the app opens", "/", async ({ page }) => {
  await page.locator("#root").getByText(/\w/).first().waitFor();
});
