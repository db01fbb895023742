import type { ElementHandle, Locator } from "playwright-core";

/** In points a frame, and in milliseconds. The next one begins before the list rests. */
const FLING = { fastest: 80, slowing: 0.967, slowest: 8, longest: 30_000 };

/**
 * Flings a list to its end, or for half a minute. Gives the share of frames that came late, now and then how many
 * elements the list had, and the share of the time in which more than half of the list was empty: only when asked for,
 * since looking takes a browser as long as drawing. Each step waits for the frame before it, so a
 * row that takes too long to draw makes one late.
 */
export const fling = (list: Locator | ElementHandle<Element>, { looksForWhite = false } = {}) =>
  (list as Locator).evaluate(
    (view, { fastest, slowing, slowest, longest, looksForWhite }) =>
      new Promise<{ late: number; white: number; elements: number[] }>((done) => {
        const frames: number[] = [];
        const elements: number[] = [];
        const { left, top: above, width, height } = view.getBoundingClientRect();
        const places = Array.from({ length: 10 }, (_, index) => above + (height * (index + 0.5)) / 10);
        // A row that is not drawn yet is missing, or keeps its place with something invisible.
        const isEmpty = (y: number) => {
          const found = document
            .elementsFromPoint(left + width / 2, y)
            .find((element) => view.contains(element));
          return !found?.closest('[style*="contain:"]') || !found.checkVisibility({ opacityProperty: true });
        };
        let [top, speed, white] = [0, fastest, 0];
        let isWhite = false;
        requestAnimationFrame(function next(time) {
          if (isWhite) white += time - (frames.at(-1) ?? time);
          frames.push(time);
          speed = speed < slowest ? fastest : speed * slowing;
          top += speed;
          view.scrollTop = top;
          isWhite = looksForWhite && places.filter(isEmpty).length > places.length / 2;
          // Counting makes the browser work, so not each time.
          const isSample = frames.length % 50 === 0;
          if (isSample) elements.push(view.querySelectorAll("*").length);
          const isOver = top + view.clientHeight >= view.scrollHeight || time - (frames[0] ?? time) > longest;
          if (!isSample || !isOver) return requestAnimationFrame(next);
          const late = frames.filter((time, index) => time - (frames[index - 1] ?? time) > 20).length;
          const duration = (frames.at(-1) ?? 0) - (frames[0] ?? 0);
          done({ late: late / frames.length, white: white / duration, elements });
        });
      }),
    { ...FLING, looksForWhite },
  );
