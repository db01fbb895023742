import { keyValueStore } from "@/platform/keyValueStore";

interface CacheEntry {
  value: string | null;
  fetchedAt: number;
  refreshing?: boolean;
}

const cache = new Map<string, CacheEntry>();

/** Reads, unless the entry was replaced meanwhile by something newer. */
async function read(key: string) {
  const before = cache.get(key);
  const value = await keyValueStore.getItem(key);
  if (cache.get(key) === before) cache.set(key, { value, fetchedAt: Date.now() });
  return value;
}

/** The key-value store for what every request needs: at most one read behind it. */
export const CachedAsyncStorage = {
  async getItem(key: string, { maxStaleTime = 10_000 } = {}): Promise<string | null> {
    const entry = cache.get(key);
    if (!entry || Date.now() - entry.fetchedAt > maxStaleTime) return read(key);
    if (!entry.refreshing) {
      entry.refreshing = true;
      read(key).catch(() => {
        // The value at hand serves until the next attempt.
        entry.refreshing = false;
      });
    }
    return entry.value;
  },

  async setItem(key: string, value: string) {
    await keyValueStore.setItem(key, value);
    cache.set(key, { value, fetchedAt: Date.now() });
  },

  async removeItem(key: string) {
    await keyValueStore.removeItem(key);
    cache.set(key, { value: null, fetchedAt: Date.now() });
  },

  /** Forgets one key, or all. */
  clearCache(key?: string) {
    if (key === undefined) cache.clear();
    else cache.delete(key);
  },
};
