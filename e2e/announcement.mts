import type { Page } from "playwright-core";

export const announcementButton = "FEED_ANNOUNCEMENT_CARD_ACTION_BUTTON";

/** Scrolls the home feed on until its first announcement stands still in the middle of the screen. */
export const scrollToAnnouncement = (page: Page) =>
  page.evaluate(async (id) => {
    const list = document.querySelector('[data-testid="feed"]');
    let before: number | undefined;
    for (let step = 0; step < 100; step++) {
      // Rows that come into view are drawn as soon as there is time, and then push on what lies below.
      await new Promise((resolve) => setTimeout(resolve, 100));
      await new Promise((resolve) => requestIdleCallback(resolve));
      const found = document.querySelector(`[data-testid="${id}"]`);
      const distance = found ? Math.round(found.getBoundingClientRect().top) - 400 : 300;
      if (Math.abs(distance) > 100) list?.scrollBy(0, distance);
      else if (distance === before) return;
      before = distance;
    }
    throw new Error("The feed has no announcement that stands still");
  }, announcementButton);
