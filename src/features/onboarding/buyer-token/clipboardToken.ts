import { safeFireAndForget } from "@/core/crash/bugsnag";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { clipboard } from "@/platform/clipboard";
import { keyValueStore } from "@/platform/keyValueStore";

const { shouldDeferOSPToken } = ASYNC_STORAGE_KEYS;

/** The token that the clipboard was emptied for. */
let taken: string | undefined;

/** Takes the token out of the clipboard, so that it isn't found again. */
export function takeFromClipboard(token: string) {
  taken = token;
  safeFireAndForget(() => clipboard.setText(""));
}

/** What was copied waits until the user is in the app. */
export const deferClipboard = () => keyValueStore.setItem(shouldDeferOSPToken, "true");

/** Answers whether a look at the clipboard was put off. It is not any more. */
export async function endDeferral() {
  if ((await keyValueStore.getItem(shouldDeferOSPToken)) !== "true") return false;
  await keyValueStore.setItem(shouldDeferOSPToken, "false");
  return true;
}

export const clearDeferOSPToken = () => keyValueStore.removeItem(shouldDeferOSPToken);

/** The server has said what becomes of the token. */
export function settleToken(token: string) {
  if (taken !== token) return;
  taken = undefined;
  safeFireAndForget(clearDeferOSPToken);
}

/** Nobody knows what became of the token: the next start finds it where the user had left it. */
export async function returnToClipboard(token: string) {
  if (taken !== token) return;
  taken = undefined;
  // Android says that an empty text is one too.
  if ((await clipboard.hasText()) && (await clipboard.getText())) return;
  await clipboard.setText(token);
  await deferClipboard();
}
