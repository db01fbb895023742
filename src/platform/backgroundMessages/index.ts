import { registerTaskAsync } from "expo-notifications";
import { defineTask } from "expo-task-manager";
import { AppState, Platform } from "react-native";

const TASK = "push-messages-in-background";

export type MessageData = Record<string, unknown>;

/**
 * On Android, calls back with the data of each push message that comes while the app is in the background or
 * closed. The app may run without any screen then. Called by the entry.
 */
export function onBackgroundMessage(handle: (data: MessageData) => Promise<void>) {
  if (Platform.OS !== "android") return;
  defineTask<{ data?: MessageData }>(TASK, async ({ data: { data } }) => {
    if (AppState.currentState !== "active") await handle(readData(data));
  });
  registerTaskAsync(TASK).catch(() => undefined); // A phone without push messages has none to hand on.
}

/** The service packs the sender's fields into one text. */
function readData({ dataString, ...data }: MessageData = {}): MessageData {
  if (typeof dataString !== "string") return data;
  try {
    return { ...data, ...JSON.parse(dataString) };
  } catch {
    return data;
  }
}
