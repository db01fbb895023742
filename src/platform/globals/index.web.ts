const { play } = HTMLMediaElement.prototype;

/** The video player doesn't look after what it has started: a video that goes while it loads would count as a fault. */
HTMLMediaElement.prototype.play = function () {
  const start = play.call(this);
  start.catch(() => undefined);
  return start;
};

/**
 * A page under another keeps its measures, as on phones. Shrunk to nothing, it would jump when the user comes back, and
 * rows that have changed meanwhile would lie over each other.
 */
const coveredPages = document.createElement("style");
coveredPages.textContent = `@supports (content-visibility: hidden) {
  [aria-hidden="true"][style*="display: none"] {
    display: flex !important;
    visibility: hidden;
    content-visibility: hidden;
  }
}`;
document.head.append(coveredPages);

export {};
