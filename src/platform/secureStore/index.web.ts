import type { SecureStore } from "./types";

/** For development only: the browser encrypts nothing, and forgets with the tab. */
export const secureStore: SecureStore = {
  getItem: async (key) => sessionStorage.getItem(key),
  setItem: async (key, value) => sessionStorage.setItem(key, value),
  removeItem: async (key) => sessionStorage.removeItem(key),
  getAllKeys: async () => Object.keys(sessionStorage),
};
