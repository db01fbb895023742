import {
  getAllGenericPasswordServices,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from "react-native-keychain";
import type { SecureStore, SyncOption } from "./types";

const places = (option?: SyncOption) => (option === "any" ? [false, true] : [option === "true"]);

export const secureStore: SecureStore = {
  async getItem(key, option) {
    for (const cloudSync of places(option)) {
      const entry = await getGenericPassword({ service: key, cloudSync });
      if (entry) return entry.password;
    }
    return null;
  },

  async setItem(key, value, option) {
    // Android refuses to store an empty text.
    if (!value) return secureStore.removeItem(key, option);
    const stored = await setGenericPassword(key, value, { service: key, cloudSync: option === "true" });
    if (!stored) throw new Error(`The secure store did not take "${key}"`);
  },

  async removeItem(key, option) {
    for (const cloudSync of places(option)) await resetGenericPassword({ service: key, cloudSync });
  },

  // Nobody is to be asked for a finger just to list them.
  getAllKeys: () => getAllGenericPasswordServices({ skipUIAuth: true }),
};
