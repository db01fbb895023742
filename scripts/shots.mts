// Takes a picture of a screen for a person to look at and prints where it is:
//   npm run shots -- /orders --size 390x844 --scale 1.6
// It exports the app first; `--dist dist` takes one that was exported before. The user is a new guest, and with
// `--user` a known shopper.
import { execFileSync } from "node:child_process";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { parseArgs } from "node:util";
import type { Page } from "playwright-core";
import { runApp } from "../e2e/runningApp.mts";
import { getStarted, signInAsKnownShopper } from "../e2e/shopper.mts";

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: "string", default: "390x844" },
    scale: { type: "string", default: "1.6" },
    dist: { type: "string" },
    user: { type: "boolean", default: false },
  },
});
const [width = 0, height = 0] = values.size.split("x").map(Number);
const scale = Number(values.scale);
if (!(width > 0 && height > 0 && scale > 0)) {
  console.error(
    "Usage: npm run shots -- <route> [--size 390x844] [--scale 1.6] [--dist <exported app>] [--user]",
  );
  process.exit(1);
}

if (!values.dist) execFileSync(process.execPath, ["scripts/exportWebApp.mts"], { stdio: "inherit" });
const app = await runApp(values.dist ?? "dist");
for (const route of positionals.length ? positionals : ["/"]) {
  const { page, problems, close } = await app.open(route, { size: { width, height }, scale });
  await (values.user ? signInAsKnownShopper : getStarted)(page);
  await picturesLoaded(page);
  const name = `${route.replace(/\W+/g, "-").replace(/^-|-$/g, "") || "home"}-${values.size}.png`;
  const path = join(tmpdir(), `tovo-${name}`);
  await page.screenshot({ path });
  console.log([path, ...problems].join("\n"));
  await close();
}
await app.stop();

async function picturesLoaded(page: Page) {
  // A screen that keeps a connection open is never idle; it has had its time then.
  await page.waitForLoadState("networkidle", { timeout: 15_000 }).catch(() => undefined);
  // The others may wait to be scrolled to. Some lie behind the cart, and never come.
  await page
    .waitForFunction(
      () =>
        [...document.images].every((image) => {
          const { top, bottom, left, right } = image.getBoundingClientRect();
          return image.complete || bottom <= 0 || top >= innerHeight || right <= 0 || left >= innerWidth;
        }),
      undefined,
      { timeout: 15_000 },
    )
    .catch(() => undefined);
  await page.evaluate(() => document.fonts.ready.then(() => undefined));
  // Pictures and screens fade in.
  await page.waitForTimeout(500);
}
