import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { getStarted } from "./shopper.mts";

const startButton = (page: Page) => page.getByRole("button", { name: "Get started" });
const toast = (page: Page, text: string) => page.getByTestId("Toast").getByText(text);

/** Also steps that the app doesn't have. */
const chooseSteps = (page: Page, steps: string) =>
  page.evaluate((flow) => localStorage.setItem("forcedOnboardingFlow", JSON.stringify(flow)), steps);

journey(
  "an order whose link was opened first is there after the onboarding, which was closed in the middle",
  "/",
  async ({ page, server, expectErrors }) => {
    // The store's site has none.
    expectErrors(/favicon/);
    await startButton(page).waitFor();
    await chooseSteps(page, "LATER_STEP,GET_STARTED,GENDER_PREFERENCES");
    const app = page.url();
    await page.goto(`${server}/shops/saltgrass-row/status`);
    const link = (await page.getByText("Open in Tovo").getAttribute("href")) ?? "";
    await page.goto(new URL(link.replace("tovoapp://", "/"), app).href);
    await startButton(page).waitFor();
    await page.reload();
    await startButton(page).click();
    await toast(page, "Your order from Saltgrass Row is here").waitFor();
    await page.getByRole("tab", { name: "Orders" }).click();
    await page.getByRole("button", { name: /^Saltgrass Row/ }).waitFor();
  },
);

journey(
  "a copied code brings its order into the app, and is gone",
  "/",
  async ({ page, server, expectErrors }) => {
    expectErrors(/favicon/);
    await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    const app = page.url();
    await startButton(page).click();
    await page.getByRole("tablist").waitFor();
    await page.goto(`${server}/shops/pimm-harrowgate/status`);
    await page.getByRole("button", { name: "Copy the code" }).click();
    await page.getByText("Copied").waitFor();
    await page.goto(new URL("/buyer-token", app).href);
    await toast(page, "is here").waitFor();
    await page.waitForFunction(async () => (await navigator.clipboard.readText()) === "");
  },
);

journey(
  "a new user with a copied code connects a mailbox, having closed the app before, and has all orders",
  "/",
  async ({ page, server, expectErrors }) => {
    expectErrors(/favicon/);
    await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    await startButton(page).waitFor();
    await chooseSteps(page, "GET_STARTED,CLIPBOARD,CONNECT_SOURCE_BRAND_UPLIFT,CONNECT_GOOGLE");
    const app = page.url();
    await page.goto(`${server}/shops/saltgrass-row/status`);
    await page.getByRole("button", { name: "Copy the code" }).click();
    await page.getByText("Copied").waitFor();
    await page.goto(app);
    await startButton(page).click();
    await page.getByText("Your order is here").waitFor();
    await page.getByRole("button", { name: "Not now" }).click();
    const connect = page.getByRole("link", { name: "Connect Gmail" });
    await connect.waitFor();
    await page.reload();
    await connect.click();
    await page.getByRole("tab", { name: "Orders" }).click();
    await page.getByRole("button", { name: /^Saltgrass Row/ }).waitFor();
    await page.getByText("Ready for pickup").first().waitFor();
  },
);

/** Where guests can sign in, and what they find there once they have. */
for (const [tab, found] of [
  ["Orders", "Ready for pickup"],
  ["Account", "maya@mail.example"],
] as const) {
  journey(`a guest signs in from ${tab}, at the second try, and is back there`, "/", async ({ page }) => {
    await getStarted(page);
    await page.getByRole("tab", { name: tab }).click();
    for (const choice of [undefined, "Continue as"]) {
      const [wallet] = await Promise.all([
        page.waitForEvent("popup"),
        page.getByRole("button", { name: "Sign in", exact: true }).click(),
      ]);
      if (choice) await wallet.getByText(choice).click();
      else await wallet.close();
      await page.getByRole("tab", { name: tab, selected: true }).waitFor();
    }
    await page.getByText(found).first().waitFor();
  });
}
