import { forgetPersistedStates } from "@/core/storage/persistedState";
import { bringBack, setAside } from "@/core/storage/setAside";
import { keyValueStore } from "@/platform/keyValueStore";
import { forgetRemoteMini } from "@/shop/minis/remoteMini";
import { VISITED_MINIS } from "./developer-mode/useMinisDevModeVisitedMinis";
import { CONSENT_PREFIX, INTERNAL_PREFIX, ITEMS_PREFIX } from "./storageKeys";

/** What users made in minis is nowhere else: it is there again when they come back. */
export const setMinisItemsAside = async (userId: string | undefined) => {
  if (userId) await setAside(ITEMS_PREFIX, userId);
};

export const bringMinisItemsBack = (userId: string) => bringBack(ITEMS_PREFIX, userId);

/** Each user is asked anew what minis may do. */
export async function forgetWhatMinisMay() {
  const keys = await keyValueStore.getAllKeys();
  const isForgotten = (key: string) => key.startsWith(INTERNAL_PREFIX) || key.startsWith(CONSENT_PREFIX);
  // Developers' servers too: they would get the next user's keys.
  forgetPersistedStates([VISITED_MINIS]);
  forgetRemoteMini();
  await Promise.all(keys.filter(isForgotten).map((key) => keyValueStore.removeItem(key)));
}
