import set from "es-toolkit/compat/set";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { parseUrl } from "@/core/url";

const MAX_STALE_TIME = 10_000;
const PREVIEWED = ["feeds", "shopping_events"];

/** What a preview link asks the server to show. Names such as `feeds[home]` give nested values, `feeds[]` a list. */
export function createPreviewHeaderFromUrl(url: string | null | undefined): Record<string, unknown> | null {
  if (!url) return null;
  const header = {};
  for (const [name, value] of Object.entries(parseUrl(url).query)) {
    if (!PREVIEWED.includes(name.split("[", 1)[0] as string)) continue;
    if (name.endsWith("[]")) set(header, name.slice(0, -2), [value].flat());
    else set(header, name, value);
  }
  return header;
}

/** The preview that a member of staff has on. */
export async function getPreviewHeader() {
  try {
    const maxStaleTime = MAX_STALE_TIME;
    const text = await CachedAsyncStorage.getItem(ASYNC_STORAGE_KEYS.previewHeader, { maxStaleTime });
    // A header holds no other characters, and in JSON the escaped ones mean the same.
    return text?.replace(/[^ -~]/g, (character) => `\\u${hex(character)}`) || undefined;
  } catch (error) {
    console.warn("Cannot read the preview header", error);
  }
}

const hex = (character: string) => character.charCodeAt(0).toString(16).padStart(4, "0");
