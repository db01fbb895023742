import type { Locator } from "playwright-core";
import { journey } from "./journey.mts";
import { signInAsKnownShopper } from "./shopper.mts";

journey(
  "what was bought elsewhere comes in by its number, or by its mail",
  "/add_delivery",
  async ({ page, expectErrors }) => {
    await signInAsKnownShopper(page);
    const number = page.getByTestId("tracking-number");
    const add = page.getByRole("button", { name: "Add package" });
    await number.fill("PG 220 8841");
    await page.getByRole("button", { name: "Pigeon & Co" }).tap();
    await page.getByTestId("postal-code").fill("97205");
    await add.tap();
    await page.getByTestId("Toast").getByText("You follow this package already.").waitFor();
    await number.fill("NW 4402 7788");
    await page.getByTestId("carrier").fill("");
    await page.getByRole("button", { name: "Northwind Parcel" }).tap();
    await page.getByTestId("delivery-name").fill("Winter boots");
    await add.tap();
    await page.getByRole("button", { name: /^Winter boots/ }).waitFor();

    await page.goto(new URL("/add_delivery", page.url()).href);
    await page.getByText("Let packages come by themselves").tap();
    await page.getByRole("link", { name: "Connect Gmail" }).tap();
    await page.getByTestId("Toast").getByText("Your mailbox is connected").waitFor();
    await page.goBack();
    await page.getByText("Find the number in your mail").tap();
    await page.getByLabel("Search", { exact: true }).fill("nordlin");
    await page
      .getByRole("button", { name: /^Nordlin Thread/ })
      .first()
      .tap();
    const link = page.frameLocator("iframe").getByText("Visit the store");
    // The mail may run nothing, and each look into it counts as an attempt.
    expectErrors(/^Blocked script execution in 'about:srcdoc'/);
    await drawn(link);
    const [shop] = await Promise.all([page.waitForEvent("popup"), link.click()]);
    await shop.close();
    await page.getByRole("button", { name: "Add the order from this mail" }).tap();
    await page.getByTestId("Toast").getByText("will show up in your list").waitFor();
    await page.goto(new URL("/orders", page.url()).href);
    await page.getByRole("button", { name: /^Nordlin Thread/ }).waitFor();
  },
);

/**
 * Resolves when a frame with a process of its own can be seen. Until then the browser drops what is pressed in it, which
 * nobody can do who has to see it first.
 */
async function drawn(part: Locator) {
  const isDrawn = () => performance.getEntriesByName("first-contentful-paint").length > 0;
  // The frame runs no scripts, so it can't wait itself.
  while (!(await part.evaluate(isDrawn))) await part.page().waitForTimeout(50);
  // For a moment the app keeps the second half of a double tap from a page that has just opened.
  const { x = 0, y = 0 } = (await part.boundingBox()) ?? {};
  const isFree = (place: { x: number; y: number }) =>
    document.elementFromPoint(place.x, place.y)?.tagName === "IFRAME";
  await part.page().waitForFunction(isFree, { x: x + 1, y: y + 1 });
}
