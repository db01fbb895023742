import { scrollToAnnouncement } from "./announcement.mts";
import { journey } from "./journey.mts";

journey("the home feed goes on as it is scrolled, and a pull refreshes it", "/", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).tap();
  const feed = page.getByTestId("feed");
  await feed.getByText("Picked for you").waitFor();

  const touch = await page.context().newCDPSession(page);
  const finger = (type: "touchStart" | "touchMove" | "touchEnd", y?: number) =>
    touch.send("Input.dispatchTouchEvent", { type, touchPoints: y ? [{ x: 200, y }] : [] });
  // On the event's banner, which lies over the feed.
  await finger("touchStart", 80);
  for (let y = 70; y >= 10; y -= 10) await finger("touchMove", y);
  await finger("touchEnd");
  await page.waitForFunction((list) => list && list.scrollTop > 0, await feed.elementHandle());

  await scrollToAnnouncement(page);

  await feed.evaluate((list) => list.scrollTo(0, 0));
  await feed.getByText("Picked for you").waitFor();
  const refresh = page.waitForRequest((request) => !!request.postData()?.includes('"HomeFeed"'));
  await finger("touchStart", 300);
  for (let y = 320; y <= 460; y += 20) await finger("touchMove", y);
  await finger("touchEnd");
  await refresh;
});

journey(
  "home waits behind a page that a link opens, and goes on afterwards",
  "/my-shops",
  async ({ page }) => {
    const following = page.getByRole("heading", { name: "Following" });
    await page.getByRole("button", { name: "Get started" }).tap();
    await following.waitFor();
    const laterPages: string[] = [];
    page.on("request", (request) => {
      const text = request.postData() ?? "";
      if (text.includes('"HomeFeed"') && text.includes('"after"')) laterPages.push(text);
    });
    await page.reload();
    await following.waitFor();
    await page.waitForLoadState("networkidle");
    if (laterPages.length) throw new Error("Home has loaded later pages that nobody sees");
    await page.getByRole("button", { name: "Back", exact: true }).first().tap();
    await page.getByText("Picked for you").waitFor();
    await scrollToAnnouncement(page);
  },
);

journey(
  "a feed that has lost its network says so at its end, and goes on by itself",
  "/",
  async ({ page, expectErrors }) => {
    await page.getByRole("button", { name: "Get started" }).tap();
    const feed = page.getByTestId("feed");
    await feed.getByText("Picked for you").waitFor();
    await page.waitForLoadState("networkidle");

    expectErrors(/ERR_INTERNET_DISCONNECTED/);
    await page.context().setOffline(true);
    const retry = feed.getByRole("button", { name: "Try to load this again" });
    while (!(await retry.isVisible())) await feed.evaluate((list) => list.scrollBy(0, 300));
    const nextPage = page.waitForResponse(
      (response) => !!response.request().postData()?.includes('"HomeFeed"'),
    );
    await page.context().setOffline(false);
    await nextPage;
    await retry.waitFor({ state: "detached" });
  },
);

journey("a shopper stops following a store, and its news go", "/my-shops", async ({ page }) => {
  await page.getByRole("button", { name: "Get started" }).tap();
  const news = page.getByTestId("feed").getByText("Ottilie & Wrenfield").filter({ visible: true });
  await news.waitFor();
  await page.getByRole("button", { name: "See the stores you follow" }).tap();
  await page.getByTestId("FOLLOWED_REZE_FOLLOW_BUTTON").first().tap();
  await page.getByRole("button", { name: "Ottilie & Wrenfield", exact: true }).waitFor({ state: "hidden" });
  await page.getByRole("button", { name: "Coralette Bay", exact: true }).last().tap();
  await page.getByTestId("store").getByRole("button", { name: "Following" }).waitFor();
  await page.getByTestId("header-back").last().tap();
  await page.getByTestId("header-back").last().tap();
  await page.getByTestId("feed").getByText("Coralette Bay").filter({ visible: true }).waitFor();
  await news.waitFor({ state: "hidden" });
});
