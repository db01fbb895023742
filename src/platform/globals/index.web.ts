const { play } = HTMLMediaElement.prototype;

/** The video player doesn't look after what it has started: a video that goes while it loads would count as a fault. */
HTMLMediaElement.prototype.play = function () {
  const start = play.call(this);
  start.catch(() => undefined);
  return start;
};

/**
 * A page under another keeps its measures, as on phones. Told that all of it had shrunk to nothing, it would jump when
 * the user comes back.
 */
window.ResizeObserver = class extends ResizeObserver {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const shown = entries.filter(({ target }) => target.getClientRects().length > 0);
      if (shown.length > 0) callback(shown, observer);
    });
  }
};

export {};
