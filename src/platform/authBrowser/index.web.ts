import { dismissAuthSession, maybeCompleteAuthSession, openAuthSessionAsync } from "expo-web-browser";
import type { authBrowser as phones } from "./index.ts";

export const returnAddress = (path: string) => `${globalThis.location?.origin}/${path}`;

export const authBrowser: typeof phones = {
  isAvailable: async () => true,
  async open(url, returnTo) {
    const result = await openAuthSessionAsync(url, returnTo);
    return result.type === "success" ? result.url : undefined;
  },
  close: dismissAuthSession,
};

/**
 * For the app's entry. True in the window of a sign-in that has come back: the app that opened it takes over and
 * closes it, so nothing else should start there.
 */
export const finishAuthWindow = () => maybeCompleteAuthSession().type === "success";
