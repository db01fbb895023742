import { secureStore } from "@/platform/secureStore";
import type { SecureStore, SyncOption } from "@/platform/secureStore/types";

type SecureValue = string | number | boolean | null;

const APP_KEYS = [
  "pauseAppOnLaunch",
  "previousUserEmail",
  "syncedUserEmail",
  "syncedTransferToken",
  "syncedUserRecordId",
  "delayedAutomationUser",
  "debuggerEnabled",
];

/** Small values in the secure store, read once and then remembered. */
export class KeychainCache {
  private readonly known = new Map<string, SecureValue>();
  /** Counts the writes, so that a read that began before one does not undo it. */
  private writes = 0;

  constructor(private readonly storage: Omit<SecureStore, "getAllKeys">) {}

  /** Null when nothing is stored. Objects and lists come back as their JSON text. */
  async get(key: string, option?: SyncOption): Promise<SecureValue> {
    const value = this.known.get(key);
    return value === undefined ? this.updateCache(key, option) : value;
  }

  async set(key: string, value: SecureValue, option?: SyncOption) {
    if (this.known.get(key) === value) return;
    this.writes += 1;
    this.known.set(key, value);
    try {
      await this.storage.setItem(key, JSON.stringify(value), option);
    } catch (error) {
      // Otherwise the next attempt would find nothing to do.
      if (this.known.get(key) === value) this.known.delete(key);
      throw error;
    }
  }

  async updateCache(key: string, option?: SyncOption): Promise<SecureValue> {
    const before = this.writes;
    const value = parse(await this.storage.getItem(key, option));
    if (this.writes === before) this.known.set(key, value);
    return value;
  }

  async remove(key: string, option?: SyncOption) {
    this.writes += 1;
    this.known.delete(key);
    await this.storage.removeItem(key, option);
  }

  /** Forgets what the app itself keeps here; the tokens stay. */
  async clean() {
    this.writes += 1;
    this.known.clear();
    await Promise.all(APP_KEYS.map((key) => this.storage.removeItem(key, "any")));
  }
}

export const KeychainStorage = new KeychainCache(secureStore);

function parse(text: string | null): SecureValue {
  if (text === null) return null;
  try {
    const value = JSON.parse(text);
    return typeof value === "object" && value !== null ? text : value;
  } catch {
    return text;
  }
}
