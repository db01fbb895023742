import { keyValueStore } from "@/platform/keyValueStore";

export const SIXTY_DAYS_IN_MILLISECONDS = 60 * 24 * 60 * 60 * 1000;

const KEY = "BOOTED_SESSION";

interface BootedSession {
  userId: string | number;
  /** Any text that a date can be read from. */
  lastSessionAt: string;
}

/** Who used the app last, and when. */
export const UserBootedSession = {
  async get(): Promise<BootedSession | undefined> {
    const text = await keyValueStore.getItem(KEY);
    try {
      return (text && JSON.parse(text)) || undefined;
    } catch {
      return undefined;
    }
  },

  async set(userId: BootedSession["userId"], lastSessionAt: string): Promise<BootedSession> {
    const session = { userId, lastSessionAt };
    await keyValueStore.setItem(KEY, JSON.stringify(session));
    return session;
  },

  clear: () => keyValueStore.removeItem(KEY),

  async isOlderThan(millis: number) {
    const session = await UserBootedSession.get();
    return session?.lastSessionAt ? Date.now() - Date.parse(session.lastSessionAt) > millis : false;
  },
};
