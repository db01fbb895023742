import type { ApolloClient } from "@apollo/client";
import { currentLanguageTag } from "@/core/i18n/translator";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { authStorage } from "@/network/tokens/authStorage";
import { keyValueStore } from "@/platform/keyValueStore";

const LANGUAGE_KEY = "lastLanguageTag";

// The store is cleared, not reset: a reset also waits for the queries of mounted views, which the boot gate holds.

/** The server's texts came in the language that the phone had then. */
export async function forgetTextsInOtherLanguage(client: ApolloClient) {
  const last = await keyValueStore.getItem(LANGUAGE_KEY);
  if (last === currentLanguageTag) return;
  if (last) await client.clearStore();
  await keyValueStore.setItem(LANGUAGE_KEY, currentLanguageTag);
}

/** The phone's secure store outlives the app: whoever installs it again begins anew. */
export async function forgetEarlierInstallation(client: ApolloClient) {
  await authStorage.clear();
  CachedAsyncStorage.clearCache();
  await client.clearStore();
}
