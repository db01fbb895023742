import type { Page } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";
import { makeFeedLong } from "./scrolling/longAnswer.mts";

const SAVED_SECTIONS = 60;
/** Most of it is drawing: until the first card is there, home takes two thousand components, an empty app one. */
const MOST = 11;

const [ours = "", empty = ""] = process.argv.slice(2);
const [app, emptyApp] = await Promise.all([runApp(ours), runApp(empty)]);
const visitor = await emptyApp.open("/");
await visitor.page.addInitScript(noteFirst, "#root > *");
const newcomer = await openAgain();
const reader = await openAgain(SAVED_SECTIONS);

// In turns, so that a busy moment of the machine hits all.
const times = { empty: [] as number[], newcomer: [] as number[], reader: [] as number[] };
for (let round = 0; round < 9; round++) {
  times.newcomer.push(await timeOfFirst(newcomer));
  times.empty.push(await timeOfFirst(visitor.page));
  times.reader.push(await timeOfFirst(reader));
}
await Promise.all([app.stop(), emptyApp.stop()]);

const middle = (list: number[]) => list.sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? 0;
print(
  "start to the first product card, against an empty app's first word",
  middle(times.newcomer) / middle(times.empty),
  MOST,
);
print(
  `the same after a visit that went through ${SAVED_SECTIONS} sections, against the feed as served`,
  middle(times.reader) / middle(times.newcomer),
  1.1,
);

function print(name: string, ratio: number, most: number) {
  console.log(`${name}: ${ratio.toFixed(2)} (at most ${most})`);
}

/** A page whose every load is the user's second visit. In the first, the feed had as many sections as asked for. */
async function openAgain(sections?: number) {
  const { page } = await app.open("/metadata.json");
  if (sections) await makeFeedLong(page, app.server, sections);
  await page.goto(new URL("/", page.url()).href);
  await page.getByRole("button", { name: "Get started" }).click();
  await page.getByTestId("PRODUCT_CARD").first().waitFor();
  await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);
  await page.unrouteAll({ behavior: "wait" });

  // The app saves what it knows when it goes to the background.
  await page.evaluate(() => {
    Object.defineProperty(document, "visibilityState", { value: "hidden" });
    document.dispatchEvent(new Event("visibilitychange"));
  });
  await page.waitForFunction(() => localStorage.getItem("graphqlCache"));
  const saved = await page.evaluate(() =>
    Object.entries(localStorage).filter(([key]) => key.startsWith("graphqlCache")),
  );
  await page.addInitScript((entries) => {
    for (const [key, value] of entries) localStorage.setItem(key, value);
  }, saved);
  await page.addInitScript(noteFirst, '[data-testid="PRODUCT_CARD"]');
  return page;
}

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
