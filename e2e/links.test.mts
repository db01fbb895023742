import type { Page } from "playwright-core";
import { journey } from "./journey.mts";

const currentTab = (page: Page, name: string) => page.getByRole("tab", { name, selected: true });

journey("a link waits for a new user, and opens at once for a known one", "/order/123", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).click();
  await currentTab(page, "Orders").waitFor();

  // The address changes while the app runs.
  await page.evaluate(() => {
    history.pushState(null, "", "/browse");
    dispatchEvent(new PopStateEvent("popstate"));
  });
  await currentTab(page, "Categories").waitFor();

  await page.goto(new URL("/order/123", page.url()).href);
  await currentTab(page, "Orders").waitFor();
});
