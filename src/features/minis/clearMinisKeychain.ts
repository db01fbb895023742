import { secureStore } from "@/platform/secureStore";

/** Forgets the secrets of all minis. */
export async function clearMinisKeychain() {
  const keys = await secureStore.getAllKeys();
  await Promise.all(
    keys.filter((key) => key.startsWith("@tovo-minis")).map((key) => secureStore.removeItem(key)),
  );
}
