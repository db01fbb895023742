import { type KeptMini, namespaceOf } from "@/features/minis/storageKeys";
import { keyValueStore } from "@/platform/keyValueStore";

/** Deletes what a mini has kept on the phone, but not what the user has allowed it. */
export async function deleteMiniItems(mini: KeptMini) {
  const namespace = namespaceOf(mini);
  const prefixes = [`@tovo-minis/${namespace}/`, `@tovo-minis-internal/${namespace}/`];
  const keys = await keyValueStore.getAllKeys();
  await Promise.all(
    keys
      .filter((key) => prefixes.some((prefix) => key.startsWith(prefix)))
      .map((key) => keyValueStore.removeItem(key)),
  );
}
