import type { MinisChannel, MinisMessages } from "./types";

export type * from "./types";

interface Channel {
  post: (channel: MinisChannel, message: unknown) => void;
  listen: (channel: MinisChannel, heard: (message: never) => void) => () => void;
}

/** A mini in a frame of its own has the app's channel there. */
const { minisChannel: outer } = globalThis as { minisChannel?: Channel };

const listeners = new Map<MinisChannel, Set<(message: never) => void>>();

/** Tells all who listen in this page. They hear it later, and get a copy, as between a phone's runtimes. */
export function post<Channel extends MinisChannel>(channel: Channel, message: MinisMessages[Channel]) {
  if (outer) return outer.post(channel, message);
  const text = JSON.stringify(message);
  setTimeout(() => {
    for (const heard of [...(listeners.get(channel) ?? [])]) heard(JSON.parse(text) as never);
  });
}

/** Gives back the function that ends it. */
export function listen<Channel extends MinisChannel>(
  channel: Channel,
  heard: (message: MinisMessages[Channel]) => void,
) {
  if (outer) return outer.listen(channel, heard);
  const known = listeners.get(channel) ?? new Set();
  listeners.set(channel, known.add(heard));
  return () => {
    known.delete(heard);
  };
}
