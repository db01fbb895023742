import { journey } from "./journey.mts";

journey("passkey", "/sign-in/pay", async ({ page, server, expectErrors }) => {
  const cdp = await page.context().newCDPSession(page);
  await cdp.send("WebAuthn.enable");
  await cdp.send("WebAuthn.addVirtualAuthenticator", { options: { protocol: "ctap2", transport: "internal", hasResidentKey: true, hasUserVerification: true, isUserVerified: true, automaticPresenceSimulation: true } });
  const opened = page.waitForEvent("popup");
  await page.getByRole("button", { name: "Get started" }).click();
  const wallet = await opened;
  await wallet.getByText(/Continue as/).click();
  await page.getByText("M", { exact: true }).waitFor();
  await page.waitForTimeout(1000);
  await page.goto(new URL("/", page.url()).href);
  await page.getByRole("button", { name: "Add passkey" }).waitFor();
  await page.waitForTimeout(500);
  await page.screenshot({ path: "/tmp/signin/p1.png" });
  await page.getByRole("button", { name: "Add passkey" }).click();
  await page.waitForTimeout(1000);
  await page.screenshot({ path: "/tmp/signin/p2.png" });
  await page.goto(new URL("/", page.url()).href);
  await page.waitForTimeout(3000);
  await page.screenshot({ path: "/tmp/signin/p3.png" });
  console.log(await page.evaluate(() => localStorage.passkeysRegistrationPromptHomeScreen));
});
