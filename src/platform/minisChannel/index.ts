import { type NativeModule, requireOptionalNativeModule } from "expo";
import type { MinisChannel, MinisMessages } from "./types";

export type * from "./types";

declare class Emitter extends NativeModule<{
  [channel in MinisChannel]: (message: MinisMessages[channel]) => void;
}> {
  postNotification<Channel extends MinisChannel>(channel: Channel, message: MinisMessages[Channel]): void;
}

/** Its native half is in `modules/minis-event-emitter`. */
const emitter = requireOptionalNativeModule<Emitter>("MinisEventEmitterModule");

/** Tells all who listen, in whichever of the app's runtimes. They hear it later. */
export function post<Channel extends MinisChannel>(channel: Channel, message: MinisMessages[Channel]) {
  if (!emitter) throw new Error("This app has no channel for minis");
  emitter.postNotification(channel, message);
}

/** Gives back the function that ends it. */
export function listen<Channel extends MinisChannel>(
  channel: Channel,
  heard: (message: MinisMessages[Channel]) => void,
) {
  const subscription = emitter?.addListener(channel, heard as never);
  return () => subscription?.remove();
}
