// Flings through a long home feed.
import type { Page } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";
import { fling } from "./scrolling/fling.mts";
import { makeFeedLong } from "./scrolling/longAnswer.mts";

const SECTIONS = 200;
/** What a slow machine keeps to, which takes more than a frame for some sections. A fast one has a tenth of that. */
const MOST = 0.02;

const [folder] = process.argv.slice(2);
const app = await runApp(folder);
// A file first: what follows must know the page before the app starts.
const { page } = await app.open("/metadata.json");
await makeFeedLong(page, app.server, SECTIONS);
await takePhotographs(page);
await page.goto(new URL("/", page.url()).href);
await page.getByRole("button", { name: "Get started" }).tap();
await page.getByTestId("feed").getByText("Picked for you").first().waitFor();
await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);

const feed = page.getByTestId("feed");
const { late } = await fling(feed);
await feed.evaluate((list) => list.scrollTo({ top: 0 }));

// As slow as phones are. A fast machine draws in time whatever the order.
const processor = await page.context().newCDPSession(page);
await processor.send("Emulation.setCPUThrottlingRate", { rate: 4 });
const { white, elements } = await fling(feed, { looksForWhite: true });
await app.stop();

const middle = Math.floor(elements.length / 2);
const growth = Math.max(...elements.slice(middle)) / Math.max(...elements.slice(0, middle));
console.log(
  `share of late frames while ${SECTIONS} sections are flung: ${late.toFixed(3)} (at most ${MOST})`,
);
console.log(
  `share of the time with more than half of the screen empty, on a slow phone: ${white.toFixed(3)} (at most 0)`,
);
console.log(`elements in the second half of that feed, against the first: ${growth.toFixed(2)}`);

/** Shops have photographs. The server's drawings would cost the browser more than all the rest. */
function takePhotographs(page: Page) {
  return page.route("**/cdn/**", (route) => {
    const url = new URL(route.request().url());
    url.searchParams.set("format", "png");
    return route.continue({ url: url.href });
  });
}
