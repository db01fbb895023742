const { play } = HTMLMediaElement.prototype;

/** The video player doesn't look after what it has started: a video that goes while it loads would count as a fault. */
HTMLMediaElement.prototype.play = function () {
  const start = play.call(this);
  start.catch(() => undefined);
  return start;
};

export {};
