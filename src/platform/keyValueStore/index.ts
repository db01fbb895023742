import AsyncStorage from "@react-native-async-storage/async-storage";

/**
 * Small texts that outlive the process, in the clear. On Android an entry above about 2 MB can be written but
 * not read back.
 */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  removeItems: (keys: readonly string[]): Promise<void> => AsyncStorage.multiRemove([...keys]),
  getAllKeys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
};
