// Flings through the long screens of the shop, and through a product's page.
import type { ElementHandle } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";
import { signInAsKnownShopper } from "../e2e/shopper.mts";
import { fling } from "./scrolling/fling.mts";
import { answerLong } from "./scrolling/longAnswer.mts";

const MOST = 0.01;
/** An order coming in takes most of a frame by itself: with whatever else the browser has to do, some are late. */
const MOST_FOR_ORDERS = 0.02;

const [folder] = process.argv.slice(2);
const app = await runApp(folder);
const { server } = app;
const { page } = await app.open("/");
await signInAsKnownShopper(page);

await answerLong(page, {
  server,
  operation: "RezeProductSearch",
  length: 500,
  list: (data) => data.rezeProductSearch,
});
await answerLong(page, {
  server,
  operation: "productSearchModular",
  // One in four holds 20 products.
  length: 200,
  // The results hold cards that search for nine products themselves.
  isOfList: ({ first }) => first !== 9,
  list: (data) => data.productSearchModular,
});
await answerLong(page, {
  server,
  operation: "DeliveriesOrdersListFiltered",
  length: 1000,
  pageSize: 50,
  list: (data) => data.deliveriesOrdersList,
});

await measure("a product's page", "/p/100104");
await measure("a store of 500 products", "/store/1001", 500);
await measure("1,000 search results", "/search?searchTerm=bag", 1000);
await measure("1,000 orders", "/orders", 1000, MOST_FOR_ORDERS);
await app.stop();

async function measure(name: string, route: string, rows = 0, most = MOST) {
  await page.goto(new URL(route, page.url()).href);
  await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);
  const list = await shownList();
  await loadAll(list);
  const { late, elements } = await fling(list);
  const middle = Math.floor(elements.length / 2);
  const growth = Math.max(...elements.slice(middle)) / Math.max(...elements.slice(0, middle));
  console.log(`share of late frames in a fling through ${name}: ${late.toFixed(3)} (at most ${most})`);
  if (rows) console.log(`elements in the second half of it, against the first: ${growth.toFixed(2)}`);
}

/** What scrolls in the middle of the screen. */
async function shownList() {
  const found = await page.waitForFunction(() => {
    const isList = (element: Element) =>
      element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);
    let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
    while (element && !isList(element)) element = element.parentElement;
    return element;
  });
  return found as ElementHandle<Element>;
}

/** Goes to the end of the list until nothing more comes. */
async function loadAll(list: ElementHandle<Element>) {
  let height = 0;
  for (;;) {
    const reached = await list.evaluate((view) => {
      view.scrollTop = view.scrollHeight;
      return view.scrollHeight;
    });
    if (reached === height) break;
    height = reached;
    await page.waitForTimeout(700);
  }
  await list.evaluate((view) => {
    view.scrollTop = 0;
  });
  await page.waitForTimeout(500);
}
