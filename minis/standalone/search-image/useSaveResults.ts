import { type Photo, useAsyncStorage, useImageUpload } from "@app/minis-sdk";
import { FALLBACK_COLOR } from "./analysis/colorOf";
import type { SavedSearch } from "./types";

/** What is stored of a search, beside its date. Its photo's address is the key. */
type SearchRecord = Pick<SavedSearch, "maskUrl" | "resultsCount" | "color"> & {
  /** The searches, one a line. */
  textOutput: string;
};

/** Those under way: a photo takes its time, and the user may have left its results by then. */
const saves = new Set<Promise<unknown>>();

/** Resolves when the searches that are still being saved are among the results, or have failed. */
export const ongoingSaves = () => (saves.size ? Promise.allSettled(saves) : undefined);

/** The searches that the phone keeps. The mini stores nothing else. */
export function useSaveResults() {
  const { getItem, setItem, removeItem, getAllKeys } = useAsyncStorage();
  const { uploadImage } = useImageUpload();

  /** Gives the photo's address. Fails when the search can't be kept. */
  function saveResult(photo: Photo, record: SearchRecord): Promise<string> {
    const save = upload(photo, record);
    saves.add(save);
    const forget = () => void saves.delete(save);
    save.then(forget, forget);
    return save;
  }

  async function upload({ mime, size, path }: Photo, record: SearchRecord) {
    try {
      const [image] = await uploadImage([{ mimeType: mime, fileSize: size, uri: path }]);
      if (!image?.imageUrl) throw new Error("Failed to upload image");
      const value = JSON.stringify({ ...record, timestamp: Date.now() });
      await setItem({ key: image.imageUrl, value });
      return image.imageUrl;
    } catch (error) {
      console.log("Error saving result:", error);
      throw error;
    }
  }

  async function getResult(key: string): Promise<SavedSearch | null> {
    try {
      return readSearch(key, await getItem({ key }));
    } catch (error) {
      console.log("Error getting result:", error);
      return null;
    }
  }

  /** The newest first. What can't be read is left out. */
  async function getAllResults(): Promise<SavedSearch[]> {
    try {
      const results = await Promise.all((await getAllKeys()).map(getResult));
      return results.filter((result) => result !== null).sort((a, b) => b.timestamp - a.timestamp);
    } catch (error) {
      console.log("Error getting all results:", error);
      return [];
    }
  }

  /** Tells whether it is gone. */
  async function deleteResult(key: string): Promise<boolean> {
    try {
      await removeItem({ key });
      return true;
    } catch (error) {
      console.log("Error deleting result:", error);
      return false;
    }
  }
  return { saveResult, getResult, getAllResults, deleteResult };
}

/** Yesterday's version of the mini wrote it. */
function readSearch(imageUrl: string, text: string | null): SavedSearch | null {
  const { textOutput, maskUrl, resultsCount, color, timestamp } = JSON.parse(text ?? "null") ?? {};
  if (typeof textOutput !== "string" || !textOutput) return null;
  return {
    imageUrl,
    searchQueries: textOutput.split("\n"),
    maskUrl: typeof maskUrl === "string" ? maskUrl : "",
    resultsCount: Number(resultsCount) || 0,
    color: typeof color === "string" ? color : FALLBACK_COLOR,
    timestamp: Number(timestamp) || 0,
  };
}
