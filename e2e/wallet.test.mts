import assert from "node:assert/strict";
import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { getStarted, mailedLink, openLink } from "./shopper.mts";

/** All that the browser keeps, under whatever name. */
const storedIn = (page: Page) =>
  page.evaluate(async () => {
    const databases = await indexedDB.databases();
    const records = databases.map(async ({ name = "" }) => {
      const database = await new Promise<IDBDatabase>((opened, failed) => {
        const request = indexedDB.open(name);
        request.onsuccess = () => opened(request.result);
        request.onerror = failed;
      });
      const tables = [...database.objectStoreNames].map(
        (table) =>
          new Promise((read) => {
            const request = database.transaction(table).objectStore(table).getAll();
            request.onsuccess = () => read(request.result);
          }),
      );
      return Promise.all(tables);
    });
    return JSON.stringify([
      { ...localStorage },
      { ...sessionStorage },
      document.cookie,
      history.state,
      await Promise.all(records),
    ]);
  });

journey(
  "a guest signs up for a wallet, and its cards' numbers reach nobody but the vault",
  "/pay_settings",
  async ({ page, server }) => {
    const left: string[] = [];
    const deposits: string[] = [];
    page.on("console", (message) => left.push(message.text()));
    page.on("request", (request) => {
      const isDeposit = request.url().endsWith("/sessions");
      (isDeposit ? deposits : left).push(request.url() + (request.postData() ?? ""));
    });
    const proceed = () => page.getByRole("button", { name: "Continue", exact: true }).last().tap();

    await getStarted(page);
    await page.getByRole("button", { name: "Set up your wallet" }).tap();
    await proceed();
    await page.getByLabel("Email").fill("ada@mail.example");
    await proceed();
    await page.getByText("Check your email").waitFor();
    await openLink(page, await mailedLink(server));

    await page.getByLabel("Phone number").fill("(503) 555-0177");
    await proceed();
    const code = page.getByTestId("pay_enter_verification_code").getByRole("textbox");
    await code.fill("111111");
    await page.getByText("That code isn’t right").waitFor();
    await code.fill("123456");

    await page.getByRole("button", { name: "Street address" }).tap();
    await page.getByTestId("AutocompleteTextField").pressSequentially("Ald");
    await page.getByText("12 Alder Lane, Portland").tap();
    await page.getByLabel("First name").fill("Ada");
    await page.getByLabel("Last name").fill("Moreau");
    await proceed();

    // The refused card is the one that errors could speak of.
    const enterCard = async (number: string) => {
      await page.getByLabel("Card number").fill(number);
      await page.getByLabel("Expiry").fill("");
      await page.getByLabel("Expiry").pressSequentially("349");
      await page.getByLabel("Security code").fill("7391");
      await page.getByLabel("Name on card").fill("Ada Moreau");
      await page.getByRole("button", { name: "Save card" }).tap();
    };
    await page.getByText("Step 2 of 2").waitFor();
    await enterCard("4100000000003203");
    await page.getByText("This card couldn’t be added").waitFor();
    await enterCard("4242424242424242");
    await page.getByRole("button", { name: "Visa, ends in 4242" }).tap();
    await page.getByText("This card can pay in installments").waitFor();

    await page.getByRole("button", { name: "Back" }).last().tap();
    await page.getByRole("button", { name: "Add a card" }).tap();
    await enterCard("4100000000003104");
    await page.frameLocator("iframe").getByRole("button", { name: "Approve" }).tap();
    await page.getByRole("button", { name: "Visa, ends in 3104" }).waitFor();

    assert.equal(deposits.filter((deposit) => deposit.includes("7391")).length, 3);
    // Events are sent in batches: the last card's page tells that those of the others are out.
    let received = "";
    while (!received.includes("add_payment_card")) {
      await page.waitForTimeout(200);
      received = JSON.stringify(await (await fetch(`${server}/control/received`)).json());
    }
    const stored = await storedIn(page);
    for (const text of [stored, received, ...left]) {
      assert.doesNotMatch(text, /4100\W?0000\W?0000\W?3(203|104)|4242\W?4242\W?4242\W?4242/);
      assert.doesNotMatch(text, /["'= ]7391\b/);
    }
    assert.doesNotMatch(stored, /sample-caller/);
  },
);
