// From the press on something to the first frame that shows what it opens.
import type { Locator } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";

const ROUNDS = 5;
const MOST = 2;
const PRODUCT_PICTURE = '[data-testid="MediaCarouselItemImage"] img';

const [folder] = process.argv.slice(2);
const app = await runApp(folder);
const { page } = await app.open("/");
await page.getByRole("button", { name: "Get started" }).tap();
await page.getByTestId("PRODUCT_CARD").first().waitFor();
await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);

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
for (let round = 0; round <= ROUNDS; round++) {
  const product = await timeToOpen(page.getByTestId("PRODUCT_CARD").nth(round), PRODUCT_PICTURE);
  if (round > 0) times.product.push(product);
}
await app.stop();

const middle = (list: number[]) => list.sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? 0;
print("press on a product's card to its picture and title", middle(times.product));
print("press on a store to its header", middle(times.store));

function print(name: string, time: number) {
  console.log(
    `${name}, against an empty screen: ${(time / middle(times.empty)).toFixed(2)} (at most ${MOST})`,
  );
}

/** In milliseconds. The screen is there with its heading, and with the picture if one is named. */
async function timeToOpen(target: Locator, picture?: string) {
  const label = (await target.getAttribute("aria-label")) ?? "";
  await page.evaluate(() =>
    addEventListener("click", () => performance.mark("press"), { capture: true, once: true }),
  );
  const shown = page.waitForFunction(
    ({ label, picture }) => {
      const heading = [...document.querySelectorAll("h1")].find(
        ({ textContent }) => label.includes(textContent) || textContent.includes(label),
      );
      const isThere = heading?.checkVisibility() && (!picture || document.querySelector(picture));
      return isThere && performance.now() - (performance.getEntriesByName("press").at(-1)?.startTime ?? 0);
    },
    { label, picture },
    { polling: "raf" },
  );
  await target.tap();
  const time = Number(await (await shown).jsonValue());
  await page.goBack();
  await target.waitFor();
  return time;
}
