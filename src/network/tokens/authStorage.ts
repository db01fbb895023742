import { bugsnag } from "@/core/crash/bugsnag";
import { inTurn } from "@/core/lib/inTurn";
import { longTexts } from "@/core/storage/longTexts";
import { secureStore } from "@/platform/secureStore";

const KEYS = [
  "accessToken",
  "refreshToken",
  "basicAccountSignupToken",
  "outlookAccessTokens",
  "outlookRefreshTokens",
] as const;
type AuthKey = (typeof KEYS)[number];

// An entry of the secure store holds 2048 bytes, and a character can need three.
const store = longTexts(secureStore, 680);

/** What was read or written in this run. A write counts at once; the store follows in its own time. */
const known = new Map<AuthKey, string | null>();
const writeInTurn = inTurn();

async function write(key: AuthKey, value: string | null) {
  known.set(key, value);
  try {
    await writeInTurn(() => (value === null ? store.removeItem(key) : store.setItem(key, value)));
  } catch (error) {
    // What the phone cannot keep serves for this run all the same.
    bugsnag.warn(error);
  }
}

/** The tokens that the app server and the mail providers know the user by. */
export const authStorage = {
  /** Null when there is none. Fails while the phone cannot read it: the user may have one. */
  async get(key: AuthKey): Promise<string | null> {
    const value = known.get(key);
    if (value !== undefined) return value;
    try {
      const stored = (await store.getItem(key)) || null;
      // A value that was written meanwhile is newer, also than a failure.
      if (!known.has(key)) known.set(key, stored);
    } catch (error) {
      if (!known.has(key)) throw error;
    }
    return known.get(key) ?? null;
  },

  set: (key: AuthKey, value: string) => write(key, value),
  remove: (key: AuthKey) => write(key, null),

  async clear() {
    await Promise.all(KEYS.map((key) => write(key, null)));
  },

  /** The server tells when an access token has expired; its lifetime is not needed here. */
  async storeAuthTokens(accessToken: string, refreshToken: string, _expiresIn?: number) {
    await Promise.all([write("accessToken", accessToken), write("refreshToken", refreshToken)]);
  },
};
