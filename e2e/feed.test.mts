import { scrollToAnnouncement } from "./announcement.mts";
import { journey } from "./journey.mts";

journey("the home feed goes on as it is scrolled, and a pull refreshes it", "/", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).tap();
  const feed = page.getByTestId("feed");
  await feed.getByText("Picked for you").waitFor();

  await scrollToAnnouncement(page);

  await feed.evaluate((list) => list.scrollTo(0, 0));
  await feed.getByText("Picked for you").waitFor();
  const refresh = page.waitForRequest((request) => !!request.postData()?.includes('"HomeFeed"'));
  const touch = await page.context().newCDPSession(page);
  const finger = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
    touch.send("Input.dispatchTouchEvent", { type, touchPoints: y ? [{ x: 200, y }] : [] });
  await finger("touchStart", 300);
  for (let y = 320; y <= 460; y += 20) await finger("touchMove", y);
  await finger("touchEnd");
  await refresh;
});
