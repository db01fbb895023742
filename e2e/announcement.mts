import type { Page } from "playwright-core";

export const announcementButton = "FEED_ANNOUNCEMENT_CARD_ACTION_BUTTON";

/** Scrolls the home feed on until what a selector or a text names stands still in the middle of the screen. */
const scrollFeed = (page: Page, wanted: { selector: string; text?: string }) =>
  page.evaluate(async ({ selector, text }) => {
    const list = document.querySelector('[data-testid="feed"]');
    let before: number | undefined;
    for (let step = 0; step < 100; step++) {
      // Rows that come into view are drawn as soon as there is time, and then push on what lies below.
      await new Promise((resolve) => setTimeout(resolve, 100));
      await new Promise((resolve) => requestIdleCallback(resolve));
      const found = [...document.querySelectorAll(selector)].find(
        ({ textContent }) => text === undefined || textContent === text,
      );
      const distance = found ? Math.round(found.getBoundingClientRect().top) - 400 : 300;
      if (Math.abs(distance) > 100) list?.scrollBy(0, distance);
      else if (distance === before) return;
      before = distance;
    }
    throw new Error("The feed has nothing of that kind that stands still");
  }, wanted);

export const scrollToAnnouncement = (page: Page) =>
  scrollFeed(page, { selector: `[data-testid="${announcementButton}"]` });

export const scrollFeedToText = (page: Page, text: string) =>
  scrollFeed(page, { selector: '[data-testid="feed"] *', text });
