import { bugsnag, safeFireAndForget } from "./crash/bugsnag";
import { inTurn } from "./lib/inTurn";
import { sharedSlot } from "./state/sharedState";
import { KeychainStorage } from "./storage/KeychainStorage";

// The buyer token of a link for which the user wasn't far enough. Until they are, they may close the app, and their
// order would be lost with the token. Whoever has it gets the order: only the secure store keeps it.

const KEY = "linkedBuyerToken";
const arrived = sharedSlot("shortBuyerToken", undefined);
// Two who ask at once would both get it.
const takeInTurn = inTurn();

/** For the onboarding, or else the tabs. */
export function keepLinkedBuyerToken(token: string) {
  arrived.value = token;
  keepForNextStart(token);
}

/** Another try now would fail as well. */
export const keepForNextStart = (token: string) => safeFireAndForget(() => KeychainStorage.set(KEY, token));

/** Gives the token once. */
export const takeLinkedBuyerToken = () =>
  takeInTurn(async () => {
    const token = arrived.peek() ?? (await KeychainStorage.get(KEY).catch(bugsnag.warn));
    if (!token) return undefined;
    await forgetLinkedBuyerToken();
    return String(token);
  });

export async function forgetLinkedBuyerToken() {
  arrived.value = undefined;
  await KeychainStorage.remove(KEY).catch(bugsnag.warn);
}
