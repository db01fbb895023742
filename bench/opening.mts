// From the press on something to the first frame that shows what it opens.
import type { Locator } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";

const ROUNDS = 5;
const MOST = 3;
/** A store's page stands still once it is shown: it waits for the answers that tell what stands above it. */
const MOST_FOR_STORES = 7;
/** Milliseconds. */
const BEFORE_NEXT = 500;
const PRODUCT_PICTURE = '[data-testid="MediaCarouselItemImage"] img';

const [folder] = process.argv.slice(2);
const app = await runApp(folder);
const { page } = await app.open("/");
await page.getByRole("button", { name: "Get started" }).tap();
await page.getByTestId("PRODUCT_CARD").first().waitFor();
await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);

const cards = await page.getByTestId("PRODUCT_CARD").all();
const labels = await Promise.all(cards.map((card) => card.getAttribute("aria-label")));
const products = labels.filter((label) => label !== null).slice(0, ROUNDS + 1);
const bell = page.getByRole("button", { name: "Notifications" }).first();
const times = { empty: [] as number[], product: [] as number[], store: [] as number[] };
// The stores come first: further down, where the last products stand, the list has let go of them.
for (let round = 0; round <= ROUNDS; round++) {
  const empty = await timeToOpen(bell);
  const store = await timeToOpen(page.getByTestId("MERCHANT_CARD_TOUCHABLE").nth(round));
  // The first round fetches the screens' files, and doesn't count.
  if (round === 0) continue;
  times.empty.push(empty);
  times.store.push(store);
}
// By name: what was looked at moves up in the feed.
for (const [round, name] of products.entries()) {
  const card = page.getByRole("button", { name, exact: true }).filter({ visible: true }).first();
  const product = await timeToOpen(card, PRODUCT_PICTURE);
  if (round > 0) times.product.push(product);
}
await app.stop();

const middle = (list: number[]) => list.sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? 0;
print(
  "press on a product's card to its picture and title, against an empty screen",
  middle(times.product) / middle(times.empty),
  MOST,
);
print(
  "press on a store to its header, against a product",
  middle(times.store) / middle(times.product),
  MOST_FOR_STORES,
);

function print(name: string, ratio: number, most: number) {
  console.log(`${name}: ${ratio.toFixed(2)} (at most ${most})`);
}

/** In milliseconds. The screen is there with its heading, and with the picture if one is named. */
async function timeToOpen(target: Locator, picture?: string) {
  // A row that still moves sideways takes a press as the wish to stop it.
  await target.scrollIntoViewIfNeeded();
  await page.waitForFunction(
    (card) => {
      const { x } = (card as Element).getBoundingClientRect();
      const stands = x === (window as { lastX?: number }).lastX;
      Object.assign(window, { lastX: x });
      return stands;
    },
    await target.elementHandle(),
    { polling: 100 },
  );
  const label = (await target.getAttribute("aria-label")) ?? "";
  await page.evaluate(() =>
    addEventListener("click", () => performance.mark("press"), { capture: true, once: true }),
  );
  const shown = page.waitForFunction(
    ({ label, picture }) => {
      // A store's logo stands for its name.
      const hasHeading = [...document.querySelectorAll("h1")].some(
        (heading) =>
          (label.includes(heading.textContent) || heading.textContent.includes(label)) &&
          // Transparent, it isn't seen yet.
          heading.checkVisibility({ opacityProperty: true }),
      );
      const isThere = hasHeading && (!picture || document.querySelector(picture));
      return isThere && performance.now() - (performance.getEntriesByName("press").at(-1)?.startTime ?? 0);
    },
    { label, picture },
    { polling: "raf" },
  );
  await target.tap();
  const time = Number(await (await shown).jsonValue());
  await page.goBack();
  await target.waitFor();
  // The app takes a press that follows at once for the second half of a double tap.
  await page.waitForTimeout(BEFORE_NEXT);
  return time;
}
