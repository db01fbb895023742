// What a user has nowhere else, such as the faces and outfits that they made in a mini, outlasts their session on the
// phone: it waits where no other user finds it.

import { bugsnag } from "@/core/crash/bugsnag";
import { inTurn } from "@/core/lib/inTurn";
import { keyValueStore } from "@/platform/keyValueStore";

const PLACE = "@set-aside/";
const placeOf = (userId: string) => `${PLACE}${userId}/`;

export const isSetAsideForOthers = (key: string, userId: string | undefined) =>
  key.startsWith(PLACE) && !(userId && key.startsWith(placeOf(userId)));

/** Who signs out can be back before everything has moved. */
const move = inTurn();

/** Takes the entries whose keys begin with `prefix` out of the next user's reach. */
export const setAside = (prefix: string, userId: string) =>
  move(() => rename(prefix, placeOf(userId) + prefix));

/** Puts them back for a user who has returned. */
export const bringBack = (prefix: string, userId: string) =>
  move(() => rename(placeOf(userId) + prefix, prefix));

async function rename(from: string, to: string) {
  const keys = (await keyValueStore.getAllKeys()).filter((key) => key.startsWith(from));
  // One by one: some hold photos, and a full phone has no room for all of them twice.
  for (const key of keys) {
    try {
      await moveEntry(key, to + key.slice(from.length));
    } catch (error) {
      // The others still move.
      bugsnag.error(error);
    }
  }
}

async function moveEntry(key: string, place: string) {
  const value = await keyValueStore.getItem(key);
  const writeTo = async (to: string) => value !== null && keyValueStore.setItem(to, value);
  const isWritten = await writeTo(place).then(
    () => true,
    () => false,
  );
  await keyValueStore.removeItem(key);
  if (isWritten) return;
  try {
    // A full phone may have had no room for it twice.
    await writeTo(place);
  } catch (error) {
    // Better where it was than nowhere.
    await writeTo(key);
    throw error;
  }
}
