import { useAsyncStorage } from "@app/minis-sdk";
import { useMemo } from "react";
import type { Outfit } from "../types";

/** One entry each: all in one would grow too long for some phones, and one that breaks would take the others along. */
const PREFIX = "outfit:";

interface StoredOutfit extends Outfit {
  /** In milliseconds since 1970. */
  savedAt: number;
}

/** The outfits in the mini's own storage, by day and then as they came. Each operation gives all there are after it. */
export function useOutfitService() {
  const { getItem, setItem, removeItem, getAllKeys } = useAsyncStorage();
  return useMemo(() => {
    let last: Promise<unknown> = Promise.resolve();
    /** One after the other: a load that answers late would hide a new outfit. */
    function inTurn(operation: () => Promise<Outfit[]>) {
      const result = last.then(operation);
      last = result.catch(() => undefined);
      return result;
    }

    async function readAll(): Promise<Outfit[]> {
      const keys = (await getAllKeys()).filter((key) => key.startsWith(PREFIX));
      const texts = await Promise.all(keys.map((key) => getItem({ key })));
      return texts
        .map(readStored)
        .filter((outfit) => outfit !== undefined)
        .sort((one, other) => one.date.localeCompare(other.date) || one.savedAt - other.savedAt)
        .map(({ savedAt, ...outfit }) => outfit);
    }

    return {
      loadSavedOutfits: () => inTurn(readAll),
      refreshOutfits: () => inTurn(readAll),
      saveOutfit: (outfit: Outfit) =>
        inTurn(async () => {
          const stored: StoredOutfit = { ...outfit, savedAt: Date.now() };
          await setItem({ key: PREFIX + outfit.id, value: JSON.stringify(stored) });
          return readAll();
        }),
      deleteOutfit: (id: string) =>
        inTurn(async () => {
          await removeItem({ key: PREFIX + id });
          return readAll();
        }),
    };
  }, [getItem, setItem, removeItem, getAllKeys]);
}

/** Yesterday's version of the mini wrote it. */
function readStored(text: string | null): StoredOutfit | undefined {
  try {
    const { id, date, imageUrl, savedAt } = JSON.parse(text ?? "");
    if (typeof id !== "string" || !/^\d{4}-\d\d-\d\d$/.test(date)) return undefined;
    return {
      id,
      date,
      imageUrl: typeof imageUrl === "string" ? imageUrl : undefined,
      savedAt: Number(savedAt) || 0,
    };
  } catch {
    return undefined;
  }
}
