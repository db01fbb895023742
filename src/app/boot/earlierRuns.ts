import type { ApolloClient } from "@apollo/client";
import { currentLanguageTag } from "@/core/i18n/translator";
import { CachedAsyncStorage } from "@/core/storage/CachedAsyncStorage";
import { authStorage } from "@/network/tokens/authStorage";
import { keyValueStore } from "@/platform/keyValueStore";

const LANGUAGE_KEY = "lastLanguageTag";

/** Like a reset of the store, but waits for no mounted view's query: the boot gate holds those. */
async function emptyStore(client: ApolloClient) {
  await client.clearStore();
  void client.refetchQueries({ include: "active" });
}

/** The server's texts came in the language that the phone had then. */
export async function forgetTextsInOtherLanguage(client: ApolloClient) {
  const last = await keyValueStore.getItem(LANGUAGE_KEY);
  if (last === currentLanguageTag) return;
  if (last) await emptyStore(client);
  await keyValueStore.setItem(LANGUAGE_KEY, currentLanguageTag);
}

/** The phone's secure store outlives the app: whoever installs it again begins anew. */
export async function forgetEarlierInstallation(client: ApolloClient) {
  await authStorage.clear();
  CachedAsyncStorage.clearCache();
  await emptyStore(client);
}
