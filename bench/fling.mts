import { runApp } from "../e2e/runningApp.mts";

const [folder] = process.argv.slice(2);
const app = await runApp(folder);
const { page } = await app.open("/");
await page.waitForLoadState("networkidle", { timeout: 10_000 }).catch(() => undefined);

await page.evaluate(() => {
  const frames: number[] = [];
  Object.assign(window, { frames });
  requestAnimationFrame(function count(time) {
    frames.push(time);
    requestAnimationFrame(count);
  });
});
const devTools = await page.context().newCDPSession(page);
await devTools.send("Input.synthesizeScrollGesture", {
  x: 195,
  y: 600,
  yDistance: -500,
  speed: 3000,
  gestureSourceType: "touch",
  preventFling: false,
  repeatCount: 20,
});
const frames = await page.evaluate(() => (window as unknown as { frames: number[] }).frames);
await app.stop();

const late = frames.filter((time, index) => time - (frames[index - 1] ?? time) > 20).length;
console.log(`share of late frames while the first screen is flung: ${(late / frames.length).toFixed(3)}`);
