import type { Page } from "playwright-core";
import { journey } from "./journey.mts";
import { swipeUp } from "./swipe.mts";

const opener = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
/** The opener that has the focus, once nothing lies over the page. */
const focused = (page: Page, name: string) =>
  page.waitForFunction(
    (text) => !document.querySelector("[role=dialog]") && document.activeElement?.textContent === text,
    name,
  );

journey(
  "sheets close with the escape key or a swipe, and give the focus back",
  "/storybook/overlays/light",
  async ({ page }) => {
    await page.getByRole("button", { name: "Get started" }).click();

    await opener(page, "Sheet with a form").click();
    await page.getByPlaceholder("Your name").fill("Ada");
    await page.keyboard.press("Escape");
    await focused(page, "Sheet with a form");

    await opener(page, "Sheet with buttons").click();
    const title = page.getByRole("dialog").getByRole("heading", { name: "Choose a size" });
    await title.hover();
    await page.mouse.down();
    await page.mouse.move(200, 800, { steps: 10 });
    await page.mouse.up();
    await focused(page, "Sheet with buttons");

    // It scrolls where the screen is lower than the form.
    await opener(page, "Sheet with a form").click();
    const heading = page.getByRole("dialog").getByRole("heading");
    await heading.hover();
    await swipeUp(page, heading, -300);
    await focused(page, "Sheet with a form");
  },
);

journey(
  "two fingers enlarge the page beside an alert, and then one moves it",
  "/storybook/overlays/light",
  async ({ page }) => {
    await page.getByRole("button", { name: "Get started" }).click();
    await opener(page, "Alert").click();
    const title = page.getByRole("dialog").getByRole("heading");
    await title.waitFor();
    const fingers = await page.context().newCDPSession(page);
    await fingers.send("Input.synthesizePinchGesture", { x: 200, y: 120, scaleFactor: 2 });
    const seenFrom = await page.waitForFunction(
      () => visualViewport && visualViewport.scale > 1 && visualViewport.offsetTop,
    );
    await swipeUp(page, title, 200);
    await page.waitForFunction((top) => Number(visualViewport?.offsetTop) > Number(top), seenFrom);
  },
);

journey(
  "an alert opened from a sheet is answered with a toast",
  "/storybook/overlays/light",
  async ({ page }) => {
    await page.getByRole("button", { name: "Get started" }).click();
    await opener(page, "List sheet").click();
    const answer = page.getByRole("dialog").getByRole("button", { name: "Delete" });
    await answer.click();
    await page.getByRole("dialog", { name: "Delete this order?" }).waitFor();
    await answer.click();
    await page.getByTestId("Toast").getByText("Deleted").waitFor();
    await focused(page, "List sheet");
  },
);
