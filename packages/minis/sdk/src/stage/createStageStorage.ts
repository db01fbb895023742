import type { TovoActions } from "@app/minis-platform";

const succeed = async <Data>(data: Data) => ({ ok: true, data }) as const;

function createItems() {
  const items = new Map<string, string>();
  return {
    get: ({ key }: { key: string }) => succeed(items.get(key) ?? null),
    set: ({ key, value }: { key: string; value: string }) => succeed(items.set(key, value) && null),
    remove: ({ key }: { key: string }) => succeed(items.delete(key) && null),
    keys: () => succeed([...items.keys()]),
    clear: () => succeed(items.clear()),
  };
}

/** What a mini stores, for as long as its stage stands. */
export function createStageStorage(): Partial<TovoActions> {
  const items = createItems();
  const internal = createItems();
  const secret = createItems();
  const key = "secret";
  return {
    getPersistedItem: items.get,
    setPersistedItem: items.set,
    removePersistedItem: items.remove,
    getAllPersistedKeys: items.keys,
    clearPersistedItems: items.clear,
    getInternalPersistedItem: internal.get,
    setInternalPersistedItem: internal.set,
    removeInternalPersistedItem: internal.remove,
    getAllInternalPersistedKeys: internal.keys,
    clearInternalPersistedItems: internal.clear,
    getSecret: () => secret.get({ key }),
    setSecret: ({ value }) => secret.set({ key, value }),
    removeSecret: () => secret.remove({ key }),
  };
}
