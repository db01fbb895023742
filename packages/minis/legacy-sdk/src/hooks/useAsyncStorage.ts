import { useMemo } from "react";
import { keyValueStore } from "@/platform/keyValueStore";
import { useMinisParams } from "./MinisParamsProvider";

/** Texts that the phone keeps for the mini. Its keys are its own: no other mini sees them. */
export function useAsyncStorage() {
  const { miniAppID } = useMinisParams();
  return useMemo(() => {
    const namespace = `@tovo-minis/${miniAppID}/`;
    const getFullKeys = async () =>
      (await keyValueStore.getAllKeys()).filter((key) => key.startsWith(namespace));
    return {
      /** Null for a key that was never set. */
      getItem: (key: string) => keyValueStore.getItem(namespace + key),
      async setItem(key: string, value: string) {
        if (!key) throw new Error("Key cannot be an empty string");
        await keyValueStore.setItem(namespace + key, value);
      },
      removeItem: (key: string) => keyValueStore.removeItem(namespace + key),
      getAllKeys: async () => (await getFullKeys()).map((key) => key.slice(namespace.length)),
      clear: async () => keyValueStore.removeItems(await getFullKeys()),
    };
  }, [miniAppID]);
}
