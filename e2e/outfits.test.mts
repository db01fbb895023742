import assert from "node:assert/strict";
import { journey } from "./journey.mts";
import { choosePhoto, getStarted, signInAsKnownShopper, signOut } from "./shopper.mts";

journey("outfits are there for whoever kept them, and for nobody else", "/", async ({ page }) => {
  const openCalendar = async () => {
    await page.goto(new URL("/mini/wardly", page.url()).href);
    await page.getByRole("button", { name: "Open my calendar" }).tap();
    await page.getByRole("button", { name: "Choose a photo" }).waitFor();
  };
  const kept = (count: number) => page.getByRole("button", { name: new RegExp(`, ${count} outfits?$`) });

  await signInAsKnownShopper(page);
  await openCalendar();
  for (const count of [1, 2, 3]) {
    // The mini asks once.
    await choosePhoto(page, "Choose a photo", ...(count === 1 ? ["Allow access"] : []));
    await page.getByRole("button", { name: "Save outfit" }).tap();
    await kept(count).waitFor();
  }

  await page.goto(new URL("/", page.url()).href);
  await signOut(page);
  await getStarted(page);
  await openCalendar();
  await page.waitForLoadState("networkidle");
  assert.equal(await page.getByRole("button", { name: /outfits?$/ }).count(), 0);

  await page.goto(new URL("/", page.url()).href);
  await page.getByRole("tab", { name: "Account" }).tap();
  const signIn = page.getByTestId("guest-sign-in-card").getByRole("button");
  const [wallet] = await Promise.all([page.waitForEvent("popup"), signIn.tap()]);
  await wallet.getByText("Continue as").click();
  await page.getByText("maya@mail.example").waitFor();
  await openCalendar();
  await kept(3).waitFor();
});
