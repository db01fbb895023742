import { announcementButton, scrollToAnnouncement } from "./announcement.mts";
import { journey } from "./journey.mts";

journey(
  "a store's section leaves the home feed once the server knows that the user dislikes the store",
  "/",
  async ({ page, expectErrors, control }) => {
    await page.getByRole("button", { name: "Get started" }).click();
    const label = await page
      .getByLabel(/^More about /)
      .first()
      .getAttribute("aria-label");
    const menu = page.getByLabel(label ?? "", { exact: true });
    const hide = async () => {
      await menu.click();
      await page.getByText("Not interested in this store").click();
      await page.getByText("I don’t like this store").click();
    };

    expectErrors(/503/);
    await control({ operations: { RecommendationHide: { status: 503, times: 2 } } });
    await hide();
    await page.getByTestId("Toast").getByText("Something went wrong").waitFor();
    await hide();
    await page.getByTestId("Toast").getByText("Thanks, you’ll see less").waitFor();
    await menu.waitFor({ state: "detached" });
  },
);

journey(
  "an announcement that was swiped away comes back when the server can't dismiss it",
  "/",
  async ({ page, expectErrors, control }) => {
    await page.getByRole("button", { name: "Get started" }).click();
    const card = page.getByTestId(announcementButton).first();
    await page.getByTestId("feed").getByText("Picked for you").waitFor();
    await scrollToAnnouncement(page);

    expectErrors(/503/);
    await control({ operations: { AnnouncementDismiss: { status: 503, times: 1, delay: 500 } } });
    const touch = await page.context().newCDPSession(page);
    const finger = (
      type: "touchStart" | "touchMove" | "touchEnd",
      ...touchPoints: { x: number; y: number }[]
    ) => touch.send("Input.dispatchTouchEvent", { type, touchPoints });
    const y = ((await card.boundingBox())?.y ?? 0) + 40;
    await finger("touchStart", { x: 320, y });
    for (let x = 300; x >= 40; x -= 20) await finger("touchMove", { x, y });
    const refused = page.waitForResponse((response) => response.status() === 503);
    await finger("touchEnd");
    await refused;
    // A click reaches only what is on the screen.
    await card.click({ position: { x: 40, y: 20 } });
    await card.waitFor({ state: "hidden" });
  },
);
