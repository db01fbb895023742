import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { startButton } from "./shopper.mts";

const tabs = (page: Page) => page.getByRole("tablist");

/**
 * Waits until nothing in the browser names the user, but for who has been asked about passkeys. Events that wait
 * are still the user's own until they are sent.
 */
const untilForgotten = (page: Page, user: string) =>
  page.waitForFunction((id) => {
    const { passkeysRegistrationPromptHomeScreen, ...others } = localStorage;
    return !JSON.stringify({ ...others, ...sessionStorage }).includes(id);
  }, user);
const userId = async (page: Page) =>
  page.evaluate(() => localStorage.getItem("lastSignedInUserId") ?? "none");

journey(
  "a new user comes to the tabs, and starts there from then on",
  "/",
  async ({ page, expectErrors, control }) => {
    await startButton(page).click();
    await tabs(page).waitFor();
    const guest = await userId(page);

    // What the app knows of them already is enough.
    expectErrors(/503/);
    await control({ operations: { "*": { status: 503 } } });
    await page.reload();
    await tabs(page).waitFor();
    await control({ operations: null });
    await page.reload();
    await tabs(page).waitFor();
    if ((await userId(page)) !== guest) throw new Error("The guest has become somebody else");
  },
);

journey(
  "a lost session leaves nothing behind, and a new guest begins",
  "/",
  async ({ page, expectErrors, control }) => {
    await startButton(page).click();
    await tabs(page).waitFor();
    const formerUser = await userId(page);

    expectErrors(/401/);
    await control({ expireAccessTokens: true, revokeRefreshTokens: true });
    await page.reload();
    await startButton(page).waitFor();
    await untilForgotten(page, formerUser);
  },
);

journey("after three failed starts the user is asked to try again", "/", async ({ page, control }) => {
  await startButton(page).waitFor();
  await control({ operations: { SignInAsGuest: { error: "down" } } });
  await page.evaluate(() => {
    localStorage.clear();
    sessionStorage.clear();
  });
  await page.reload();
  const retry = page.getByRole("button", { name: "Try again" });
  await retry.waitFor();
  await control({ operations: null });
  await retry.click();
  await startButton(page).waitFor();
});

journey("stored values that nobody can read don't stop a start", "/", async ({ page, expectErrors }) => {
  await startButton(page).click();
  await tabs(page).waitFor();
  expectErrors(/401/);
  await page.evaluate(() => {
    for (const storage of [localStorage, sessionStorage]) {
      for (const key of Object.keys(storage)) storage.setItem(key, '{"broken');
    }
  });
  await page.reload();
  await startButton(page).waitFor();
});
