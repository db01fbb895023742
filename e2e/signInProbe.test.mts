import { journey } from "./journey.mts";

journey("login screen", "/sign-in/pay", async ({ page, server, expectErrors }) => {
  const cdp = await page.context().newCDPSession(page);
  await cdp.send("WebAuthn.enable");
  await cdp.send("WebAuthn.addVirtualAuthenticator", { options: { protocol: "ctap2", transport: "internal", hasResidentKey: true, hasUserVerification: true, isUserVerified: true, automaticPresenceSimulation: true } });
  const opened = page.waitForEvent("popup");
  await page.getByRole("button", { name: "Get started" }).click();
  await (await opened).getByText(/Refuse/).click();
  await page.getByText(/Something went wrong/).waitFor();
  const again = page.waitForEvent("popup");
  await page.reload();
  await (await again).getByText(/Continue as/).click();
  await page.getByText("M", { exact: true }).waitFor();
  await page.goto(new URL("/", page.url()).href);
  await page.getByRole("button", { name: "Add passkey" }).click();
  await page.getByText("Passkey added").waitFor();
  await page.evaluate(() => {
    const root: any = document.getElementById("root");
    const key = Object.keys(root).find((k) => k.startsWith("__reactContainer"))!;
    const visit = (f: any): any => {
      while (f) {
        const v = f.memoizedProps?.value;
        if (v && typeof v.navigate === "function" && typeof v.getRootState === "function") return v;
        const c = visit(f.child);
        if (c) return c;
        f = f.sibling;
      }
    };
    const nav = visit(root[key]);
    (window as any).nav = nav;
    nav.navigate("App", { screen: "Account", params: { screen: "Account.Login", initial: false } });
  });
  await page.waitForTimeout(1500);
  await page.screenshot({ path: "/tmp/signin/l1.png" });
  await page.getByText("Add name").click();
  await page.waitForTimeout(700);
  await page.screenshot({ path: "/tmp/signin/l2.png" });
  await page.getByLabel("First name").fill("Ada");
  await page.getByRole("button", { name: "Save" }).click();
  await page.waitForTimeout(900);
  await page.getByText("Web browser").click();
  await page.waitForTimeout(700);
  await page.screenshot({ path: "/tmp/signin/l3.png" });
  await page.getByRole("button", { name: "Delete passkey" }).click();
  await page.waitForTimeout(900);
  await page.screenshot({ path: "/tmp/signin/l4.png" });
  await page.getByRole("button", { name: "Delete passkey" }).last().click();
  await page.waitForTimeout(900);
  await page.screenshot({ path: "/tmp/signin/l5.png" });
  expectErrors(/401/);
  await page.getByText("Log out everywhere").click();
  await page.waitForTimeout(600);
  await page.screenshot({ path: "/tmp/signin/l6.png" });
  await page.getByRole("button", { name: "Log out", exact: true }).click();
  await page.getByRole("button", { name: "Get started" }).waitFor();
  console.log(await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage })));
  const received: any[] = await (await fetch(server + "/control/received")).json();
  console.log(JSON.stringify(received.map((m: any) => m.operation ?? m.path).slice(-30)));
});
