import { produceEventBusEvent } from "@/core/eventBus";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { forgetPersistedStates } from "@/core/storage/persistedState";
import { keyValueStore } from "@/platform/keyValueStore";

export interface StoredEntry {
  key: string;
  /** As it is stored. Of saved answers, which are very long, the beginning. */
  text: string;
}

const SHOWN_LENGTH = 5000;

/** All that the key-value store holds. What can't be read says so, and hides nothing else. */
export async function readStoredEntries(): Promise<StoredEntry[]> {
  const keys = await keyValueStore.getAllKeys();
  const entries = await Promise.all(
    keys.map(async (key) => {
      const text = await keyValueStore.getItem(key).catch(() => "(can't be read)");
      return text === null ? [] : { key, text: shortened(text) };
    }),
  );
  return entries.flat();
}

const shortened = (text: string) => (text.length > SHOWN_LENGTH ? `${text.slice(0, SHOWN_LENGTH)}…` : text);

/** Out of the running app's memory too, where the next write would bring it back from. */
export async function removeStoredEntry(key: string) {
  forgetPersistedStates([key]);
  await keyValueStore.removeItem(key);
  CachedAsyncStorage.clearCache(key);
  leavePreview([key]);
}

export async function clearStoredEntries() {
  const keys = await keyValueStore.getAllKeys();
  forgetPersistedStates();
  await keyValueStore.removeItems(keys);
  CachedAsyncStorage.clearCache();
  leavePreview(keys);
}

/** Home would still show what was previewed, with nothing left that says so. */
function leavePreview(removedKeys: readonly string[]) {
  if (removedKeys.includes(ASYNC_STORAGE_KEYS.previewHeader)) produceEventBusEvent("feed_dev_server_action");
}
