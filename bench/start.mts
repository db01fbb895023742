import type { Page } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";

const [ours = "", empty = ""] = process.argv.slice(2);
const [app, emptyApp] = await Promise.all([runApp(ours), runApp(empty)]);
const [user, visitor] = await Promise.all([app.open("/"), emptyApp.open("/")]);

await user.page.getByRole("button", { name: "Get started" }).click();
await user.page.getByTestId("PRODUCT_CARD").first().waitFor();
await user.page.addInitScript(noteFirst, '[data-testid="PRODUCT_CARD"]');
await visitor.page.addInitScript(noteFirst, "#root > *");

// In turns, so that a busy moment of the machine hits both.
const times = { card: [] as number[], empty: [] as number[] };
for (let round = 0; round < 9; round++) {
  times.card.push(await timeOfFirst(user.page));
  times.empty.push(await timeOfFirst(visitor.page));
}
await Promise.all([app.stop(), emptyApp.stop()]);

const middle = (list: number[]) => list.sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? 0;
const ratio = middle(times.card) / middle(times.empty);
console.log(`start to the first product card, against an empty app's first word: ${ratio.toFixed(2)}`);

/** Runs in the page, before anything else: keeps when the first such element was there. */
function noteFirst(selector: string) {
  const watch = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    watch.disconnect();
    requestAnimationFrame(() => performance.mark("first"));
  });
  watch.observe(document, { childList: true, subtree: true });
}

/** In milliseconds after the start of a later visit. */
async function timeOfFirst(page: Page) {
  await page.reload();
  await page.waitForFunction(() => performance.getEntriesByName("first").length > 0);
  return page.evaluate(() => performance.getEntriesByName("first")[0]?.startTime ?? 0);
}
