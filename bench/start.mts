import { runApp } from "../e2e/runningApp.mts";

const builds = process.argv.slice(2);
const running = await Promise.all(builds.map((folder) => runApp(folder)));

// In turns, so that a busy moment of the machine hits both.
const times: number[][] = running.map(() => []);
for (let round = 0; round < 7; round++) {
  for (const [index, app] of running.entries()) times[index]?.push(await firstUsefulPicture(app));
}
await Promise.all(running.map((app) => app.stop()));

const [ours = 0, empty = 0] = times.map((list) => list.sort((a, b) => a - b)[Math.floor(list.length / 2)]);
console.log(`start to the first useful picture, against an empty app: ${(ours / empty).toFixed(2)}`);

/** When the largest text or picture of the first screen was drawn, in milliseconds after the start. */
async function firstUsefulPicture(app: (typeof running)[number]): Promise<number> {
  const { page, close } = await app.open("/");
  await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);
  const time = await page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) => resolve(list.getEntries().at(-1)?.startTime ?? 0)).observe({
          type: "largest-contentful-paint",
          buffered: true,
        });
      }),
  );
  await close();
  return time;
}
