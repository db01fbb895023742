import { runApp } from "../e2e/runningApp.mts";
import { fling } from "./scrolling/fling.mts";

const [folder] = process.argv.slice(2);
const app = await runApp(folder);
const { page } = await app.open("/");
await page.getByRole("button", { name: "Get started" }).click();
await page.getByRole("tablist").waitFor();
await page.goto(new URL("/storybook/rows/light", page.url()).href);
const rows = page.getByTestId("rows");
await rows.getByText("Store 1", { exact: true }).waitFor();
await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);
const { late } = await fling(rows);
await app.stop();
console.log(`share of late frames while 1,000 rows are flung: ${late.toFixed(3)}`);
