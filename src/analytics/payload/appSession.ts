import { safeFireAndForget } from "@/core/crash/bugsnag";
import { observeAppActivity } from "@/platform/appState";
import { keyValueStore } from "@/platform/keyValueStore";
import { randomUUID } from "@/platform/random";

const STORE_KEY = "analytics_appSession";
/** A user who stays away longer than this begins a new session. */
const SESSION_TIMEOUT_MS = 30 * 60 * 1000;

let currentSessionId = randomUUID();
let foregroundSessionId = randomUUID();
let leftAt: number | undefined;
let onChange: (() => void) | undefined;

/** Goes on with the session of the run before, if that ended only just now. */
export async function hydrateAppSession() {
  const stored = await keyValueStore.getItem(STORE_KEY);
  const [id, endedAt] = stored?.split(" ") ?? [];
  if (id && Date.now() - Number(endedAt) < SESSION_TIMEOUT_MS) currentSessionId = id;
}

export const sessionId = () => currentSessionId;

/** One stay in the app: from its opening until it goes to the background. */
export const getForegroundSessionId = () => foregroundSessionId;

/** For the one who passes the ids on. */
export const setAppSessionListener = (listener: () => void) => {
  onChange = listener;
};

observeAppActivity((state) => {
  if (state === "background") {
    leftAt = Date.now();
    safeFireAndForget(() => keyValueStore.setItem(STORE_KEY, `${currentSessionId} ${leftAt}`));
  } else if (state === "active" && leftAt !== undefined) {
    if (Date.now() - leftAt >= SESSION_TIMEOUT_MS) currentSessionId = randomUUID();
    foregroundSessionId = randomUUID();
    leftAt = undefined;
    onChange?.();
  }
});
