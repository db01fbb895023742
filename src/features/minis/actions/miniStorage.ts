import { keyValueStore } from "@/platform/keyValueStore";
import { secureStore } from "@/platform/secureStore";
import { INTERNAL_PREFIX, ITEMS_PREFIX } from "../storageKeys";

const prefixes = { public: ITEMS_PREFIX, internal: INTERNAL_PREFIX };

/** What the phone keeps for the mini of that namespace, and for no other. */
export function createStorageOperations(namespace: string, type: keyof typeof prefixes) {
  const prefix = `${prefixes[type]}${namespace}/`;
  const findKeys = async () => (await keyValueStore.getAllKeys()).filter((key) => key.startsWith(prefix));
  return {
    getItem: ({ key }: { key: string }) => keyValueStore.getItem(prefix + key),
    async setItem({ key, value }: { key: string; value: string }) {
      if (!key) throw new Error("Key cannot be an empty string");
      await keyValueStore.setItem(prefix + key, value);
    },
    removeItem: ({ key }: { key: string }) => keyValueStore.removeItem(prefix + key),
    getAllKeys: async () => (await findKeys()).map((key) => key.slice(prefix.length)),
    clear: async () => keyValueStore.removeItems(await findKeys()),
  };
}

/** What a mini keeps, and what its SDK keeps for it, by the names that they call it by. */
export function createPersistedItemOperations(namespace: string) {
  const items = createStorageOperations(namespace, "public");
  const internal = createStorageOperations(namespace, "internal");
  return {
    getPersistedItem: items.getItem,
    setPersistedItem: items.setItem,
    removePersistedItem: items.removeItem,
    getAllPersistedKeys: items.getAllKeys,
    clearPersistedItems: items.clear,
    getInternalPersistedItem: internal.getItem,
    setInternalPersistedItem: internal.setItem,
    removeInternalPersistedItem: internal.removeItem,
    getAllInternalPersistedKeys: internal.getAllKeys,
    clearInternalPersistedItems: internal.clear,
  };
}

/** A mini has one secret. */
export function createSecretOperations(namespace: string) {
  const key = `${ITEMS_PREFIX}${namespace}/`;
  return {
    getSecret: async () => (await secureStore.getItem(key)) || null,
    async setSecret({ value }: { value: string }) {
      if (!value) throw new Error("Value cannot be an empty string");
      await secureStore.setItem(key, value);
    },
    removeSecret: () => secureStore.removeItem(key),
  };
}
