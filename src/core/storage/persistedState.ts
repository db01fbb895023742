import { type Signal, signal } from "@preact/signals-react";
import { bugsnag, safeFireAndForget } from "@/core/crash/bugsnag";
import { keyValueStore } from "@/platform/keyValueStore";
import { JSONSerializer, type Serializer } from "./serializers";

/** Empty while the store is being read, null when nothing is stored. */
type Stored<Value> = Value | null | undefined;
type Updater<Value> = (current: Stored<Value>) => Value | null;
export type Update<Value> = Value | null | Updater<Value>;

export const isUpdater = <Value>(update: Update<Value>): update is Updater<Value> =>
  typeof update === "function";

/**
 * A value under one key of the key-value store, shared by everybody who uses the key. The first one's serializer
 * counts.
 */
class PersistedEntry<Value> {
  /** Every write makes a new box, so that a value that was changed in place reaches its readers too. */
  readonly box: Signal<{ value: Stored<Value> }> = signal({ value: undefined });
  private reading?: Promise<void>;

  constructor(
    private readonly key: string,
    private readonly serializer: Serializer<Value>,
  ) {}

  async read(): Promise<Value | null> {
    this.reading ??= this.load();
    await this.reading;
    return this.box.peek().value ?? null;
  }

  write(update: Update<Value>) {
    if (!isUpdater(update)) return this.store(update);
    const { value } = this.box.peek();
    // What the stored value becomes cannot be told before it is known.
    if (value === undefined) safeFireAndForget(async () => this.store(update(await this.read())));
    else this.store(update(value));
  }

  private async load() {
    let value: Value | null = null;
    try {
      const text = await keyValueStore.getItem(this.key);
      if (text) value = this.serializer.deserialize(text);
    } catch (error) {
      // Perhaps an older version wrote it otherwise. The app goes on as if nothing were stored.
      bugsnag.warn(error);
    }
    // A value that was set meanwhile is newer.
    if (this.box.peek().value === undefined) this.box.value = { value };
  }

  private store(value: Value | null) {
    this.box.value = { value: value ?? null };
    safeFireAndForget(() =>
      value === null || value === undefined
        ? keyValueStore.removeItem(this.key)
        : keyValueStore.setItem(this.key, this.serializer.serialize(value)),
    );
  }
}

const entries = new Map<string, PersistedEntry<unknown>>();

export function persistedEntry<Value>(key: string, serializer?: Serializer<Value>): PersistedEntry<Value> {
  let entry = entries.get(key) as PersistedEntry<Value> | undefined;
  if (!entry) {
    entry = new PersistedEntry(key, serializer ?? (JSONSerializer as Serializer<Value>));
    entries.set(key, entry as PersistedEntry<unknown>);
  }
  return entry;
}

/** For code outside components; null when nothing is stored. */
export const getPersistedState = <Value>(key: string, serializer?: Serializer<Value>) =>
  persistedEntry(key, serializer).read();

/** For code outside components. Null removes the entry. */
export const setPersistedState = <Value>(
  key: string,
  update: Update<Value>,
  serializer?: Serializer<Value>,
) => persistedEntry(key, serializer).write(update);

/**
 * Forgets the values under these keys, or under all that were used in this run: in memory too, where the next write
 * would bring them back from.
 */
export function forgetPersistedStates(keys: Iterable<string> = entries.keys()) {
  for (const key of keys) {
    const entry = entries.get(key);
    if (entry) entry.write(null);
    else safeFireAndForget(() => keyValueStore.removeItem(key));
  }
}
