/**
 * Which entry of a key is meant on iOS: by default the one that stays on this phone, with "true" the one that
 * iCloud brings to the owner's other phones, with "any" whichever there is.
 */
export type SyncOption = "true" | "any";

/** Small texts that outlive the process, encrypted by the phone. */
export interface SecureStore {
  getItem(key: string, option?: SyncOption): Promise<string | null>;
  setItem(key: string, value: string, option?: SyncOption): Promise<void>;
  removeItem(key: string, option?: SyncOption): Promise<void>;
  /** Of all that is kept on this phone. */
  getAllKeys(): Promise<string[]>;
}
