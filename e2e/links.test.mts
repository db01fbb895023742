import type { Page } from "playwright-core";
import { journey } from "./journey.mts";

const tab = (page: Page, name: string) => page.getByRole("tab", { name });
const currentTab = (page: Page, name: string) => page.getByRole("tab", { name, selected: true });
const start = (page: Page) => page.getByRole("button", { name: "Get started" }).click();

/** Changes the address while the app runs. */
const go = (page: Page, path: string) =>
  page.evaluate((to) => {
    history.pushState(null, "", to);
    dispatchEvent(new PopStateEvent("popstate"));
  }, path);

journey("a link waits for a new user, and opens at once for a known one", "/order/1", async ({ page }) => {
  await start(page);
  await currentTab(page, "Orders").waitFor();
  await go(page, "/browse");
  await currentTab(page, "Categories").waitFor();

  await page.goto(new URL("/order/1", page.url()).href);
  await currentTab(page, "Orders").waitFor();

  // The address changes while the app starts.
  await page.goto(new URL("/order/1", page.url()).href, { waitUntil: "commit" });
  await go(page, "/account");
  await currentTab(page, "Account").waitFor();
});

journey("tabs keep their pages, and a modal closes over the one below", "/my-shops", async ({ page }) => {
  const following = page.getByRole("heading", { name: "Following" });
  await start(page);
  await following.waitFor();
  await tab(page, "Orders").click();
  await following.waitFor({ state: "hidden" });
  await tab(page, "Home").click();
  await following.waitFor();

  await go(page, "/order/1/review/2");
  await following.waitFor({ state: "hidden" });
  await page.getByRole("button", { name: "Close" }).click();
  await following.waitFor();

  await page.getByRole("button", { name: "Back" }).last().click();
  await following.waitFor({ state: "hidden" });
  await currentTab(page, "Home").waitFor();
});

journey(
  "the browser's Back closes what was opened last, and then leaves the app",
  "/my-shops",
  async ({ page }) => {
    const following = page.getByRole("heading", { name: "Following" });
    await start(page);
    await following.waitFor();
    await go(page, "/order/1/review/2");
    await following.waitFor({ state: "hidden" });

    const goBack = () => page.evaluate(() => history.back());
    await goBack();
    await following.waitFor();
    await goBack();
    await following.waitFor({ state: "hidden" });
    await currentTab(page, "Home").waitFor();
    await goBack();
    await page.waitForURL("about:blank");
  },
);
