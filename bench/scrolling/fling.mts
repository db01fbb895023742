import type { Locator } from "playwright-core";

/** In points a frame. The next one begins before the list rests. */
const FLING = { fastest: 80, slowing: 0.967, slowest: 8 };

/**
 * Flings a list to its end. Gives the share of frames that came late, and now and then how many elements the list
 * had. Each step waits for the frame before it, so a row that takes too long to draw makes one late.
 */
export const fling = (list: Locator) =>
  list.evaluate(
    (view, { fastest, slowing, slowest }) =>
      new Promise<{ late: number; elements: number[] }>((done) => {
        const frames: number[] = [];
        const elements: number[] = [];
        let [top, speed] = [0, fastest];
        requestAnimationFrame(function next(time) {
          frames.push(time);
          speed = speed < slowest ? fastest : speed * slowing;
          top += speed;
          view.scrollTop = top;
          // Asking for sizes makes the browser work, so not each time.
          const isSample = frames.length % 50 === 0;
          if (isSample) elements.push(view.querySelectorAll("*").length);
          if (!isSample || top + view.clientHeight < view.scrollHeight) return requestAnimationFrame(next);
          const late = frames.filter((time, index) => time - (frames[index - 1] ?? time) > 20).length;
          done({ late: late / frames.length, elements });
        });
      }),
    FLING,
  );
