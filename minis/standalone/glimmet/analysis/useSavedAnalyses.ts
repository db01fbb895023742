import { copyPhoto, useAsyncStorage } from "@app/minis-sdk";
import type { SavedAnalysis, SavedProducts, SkinAnalysisResult } from "../types";
import { readAnalysis } from "./readAnalysis";

export const MAX_SAVED = 6;

/** One entry each: all in one would be too long for some phones. The rest of the key is the entry's date. */
const PREFIX = "analysis:";
/** In pixels. */
const PHOTO_SIZE = 512;

/** The history, in the mini's own storage. */
export function useSavedAnalyses() {
  const { getItem, setItem, removeItem, getAllKeys } = useAsyncStorage();

  /** The newest first. */
  const findKeys = async () =>
    (await getAllKeys())
      .filter((key) => key.startsWith(PREFIX))
      .sort()
      .reverse();

  return {
    /** The newest first. Rejects when the phone doesn't give them. */
    async loadAnalyses(): Promise<SavedAnalysis[]> {
      const texts = await Promise.all((await findKeys()).map((key) => getItem({ key })));
      return texts.map(readSaved).filter((analysis) => analysis !== undefined);
    },

    countAnalyses: async () => (await findKeys()).length,

    removeAnalysis: ({ date }: SavedAnalysis) => removeItem({ key: PREFIX + date }),

    /** Tells whether it is stored. The oldest one makes room for it. */
    async saveAnalysis(
      imageUri: string,
      result: SkinAnalysisResult,
      savedProducts?: SavedProducts[],
    ): Promise<boolean> {
      try {
        const { mime, data } = await copyPhoto(imageUri, { longestSide: PHOTO_SIZE, withData: true });
        const date = new Date().toISOString();
        const photo = `data:${mime};base64,${data}`;
        const analysis: SavedAnalysis = { date, result, imageUri: photo, savedProducts };
        await setItem({ key: PREFIX + date, value: JSON.stringify(analysis) });
      } catch (error) {
        console.log("Error saving analysis:", error);
        return false;
      }
      // It is stored, whatever becomes of the others.
      const surplus = await findKeys().then(
        (keys) => keys.slice(MAX_SAVED),
        () => [],
      );
      await Promise.allSettled(surplus.map((key) => removeItem({ key })));
      return true;
    },
  };
}

/** Yesterday's version of the mini wrote it. */
function readSaved(text: string | null): SavedAnalysis | undefined {
  try {
    const { date, imageUri, result, savedProducts } = JSON.parse(text ?? "");
    const read = readAnalysis(result);
    if (!read || typeof date !== "string" || typeof imageUri !== "string") return undefined;
    return { date, imageUri, result: read, savedProducts: readProducts(savedProducts) };
  } catch {
    return undefined;
  }
}

const readProducts = (value: unknown): SavedProducts[] | undefined =>
  Array.isArray(value) ? value.filter((entry) => Array.isArray(entry?.products)) : undefined;
