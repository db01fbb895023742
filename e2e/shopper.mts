import assert from "node:assert/strict";
import type { Page } from "playwright-core";

export const startButton = (page: Page) => page.getByRole("button", { name: "Get started" });

/** Takes a new user past the first screen, to what the address asks for. */
export async function getStarted(page: Page) {
  await startButton(page).click();
  await startButton(page).waitFor({ state: "hidden" });
}

/** Home would ask to add one, at a moment of its own. */
export const withoutPasskeys = (page: Page) =>
  page.addInitScript(() => Reflect.deleteProperty(globalThis, "PublicKeyCredential"));

/** Signs a new user in to the wallet's sample account, and goes back to the page's address. */
export async function signInAsKnownShopper(page: Page) {
  await withoutPasskeys(page);
  const address = page.url();
  await page.goto(new URL("/sign-in/pay", address).href);
  const [wallet] = await Promise.all([page.waitForEvent("popup"), startButton(page).click()]);
  await wallet.getByText("Continue as").click();
  await page.getByText("M", { exact: true }).first().waitFor();
  await page.goto(address);
}

/** From a page with the tab bar to the first screen. */
export async function signOut(page: Page) {
  await page.getByRole("tab", { name: "Account" }).tap();
  await page.getByRole("button", { name: "Settings" }).tap();
  await page.getByText("Log out", { exact: true }).tap();
  await page.getByTestId("MODAL_ALERT_BOX").getByText("Log out", { exact: true }).tap();
  await startButton(page).waitFor();
}

/** Gives a picture of the page to whatever the last of the buttons opens. */
export async function choosePhoto(page: Page, ...buttons: string[]) {
  const buffer = await page.screenshot();
  const chooser = page.waitForEvent("filechooser");
  for (const name of buttons) await page.getByRole("button", { name }).tap();
  await (await chooser).setFiles({ name: "photo.png", mimeType: "image/png", buffer });
}

/** On a product's page that comes in colours and sizes: chooses, adds it, and opens the cart. */
export async function addRobeToCart(page: Page) {
  await page.getByTestId("swatch-Ink").tap();
  await page.getByTestId("option-M").tap();
  await page.getByTestId("ADD_TO_CART_BUTTON").tap();
  await page.getByRole("button", { name: "Cart", exact: true }).tap();
}

/** What the local server's newest mail leads to. */
export async function mailedLink(server: string) {
  const state = await (await fetch(`${server}/control`)).text();
  const link = [...state.matchAll(/"link": "([^"]+)"/g)].at(-1)?.[1];
  assert(link, "No link was mailed");
  return new URL(link);
}

/** Opens a link as a phone does that still has the app open. */
export const openLink = (page: Page, { pathname, search }: URL) =>
  page.evaluate((path) => {
    history.pushState(null, "", path);
    dispatchEvent(new PopStateEvent("popstate"));
  }, pathname + search);
