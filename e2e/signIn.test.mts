import type { Page } from "playwright-core";
import { journey } from "./journey.mts";

/** A phone whose owner confirms every passkey. */
async function addPasskeyKeeper(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send("WebAuthn.enable");
  await browser.send("WebAuthn.addVirtualAuthenticator", {
    options: {
      protocol: "ctap2",
      transport: "internal",
      hasResidentKey: true,
      hasUserVerification: true,
      isUserVerified: true,
    },
  });
}

/** Chooses how the wallet's page ends that this opens. */
async function signIn(page: Page, way: RegExp, open: () => Promise<unknown>) {
  const [wallet] = await Promise.all([page.waitForEvent("popup"), open()]);
  await wallet.getByText(way).click();
}

journey("a guest signs in with the wallet, and adds a passkey", "/sign-in/pay", async ({ page }) => {
  await addPasskeyKeeper(page);
  await signIn(page, /Refuse/, () => page.getByRole("button", { name: "Get started" }).click());
  await page.getByTestId("Toast").getByText("Something went wrong").waitFor();

  await signIn(page, /Continue as maya/, () => page.reload());
  await page.getByText("M", { exact: true }).waitFor();
  await page.getByTestId("feed").getByText("Out for delivery").first().waitFor();

  await page.goto(new URL("/", page.url()).href);
  await page.getByRole("button", { name: "Add passkey" }).click();
  await page.getByTestId("Toast").getByText("Passkey added").waitFor();
});
