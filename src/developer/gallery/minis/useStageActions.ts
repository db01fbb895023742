/*
 * Builds the actions that a mini in the gallery can call: storage goes to the app's key-value
 * store, uploads to the network and errors to a toast. Answers have one shape, either `ok: true`
 * with data or `ok: false` with an error.
 */
import { useApolloClient } from "@apollo/client/react";
import type { TovoActions } from "@app/minis-platform";
import { useMemo } from "react";
import { completeStagedUploads, createStagedUploads } from "@/network/uploads/stagedUploads";
import { keyValueStore } from "@/platform/keyValueStore";
import { useToast } from "@/shared/components/toast/useToast";

/**
 * `as const` makes `ok` the literal true, by which a caller can tell success from failure.
 */
const succeed = <Data>(data: Data) => ({ ok: true, data }) as const;

/** What a mini on a `MiniStage` can't do without: it keeps its items, hands over pictures and says what went wrong. */
export function useStageActions(handle: string): Partial<TovoActions> {
  const client = useApolloClient();
  const { showError } = useToast(true);
  return useMemo(() => {
    // Keeps the items of minis apart in one store. For the handle “quiz”, the key “score” is
    // stored as “gallery/quiz/score”, and `getAllPersistedKeys` cuts the prefix off to give back
    // “score”. The closing slash keeps “quiz” from matching the keys of “quiz2”.
    const nameOf = (key: string) => `gallery/${handle}/${key}`;
    return {
      getPersistedItem: async ({ key }) => succeed(await keyValueStore.getItem(nameOf(key))),
      setPersistedItem: async ({ key, value }) => succeed(await keyValueStore.setItem(nameOf(key), value)),
      removePersistedItem: async ({ key }) => succeed(await keyValueStore.removeItem(nameOf(key))),
      getAllPersistedKeys: async () => {
        const keys = await keyValueStore.getAllKeys();
        return succeed(
          keys.filter((key) => key.startsWith(nameOf(""))).map((key) => key.slice(nameOf("").length)),
        );
      },
      async createImageUploadLink({ input }) {
        // A missing result is turned into `ok: false`; a rejected call isn't caught here and
        // rejects the action.
        const { targets, error } = await createStagedUploads(client, input);
        return targets ? succeed({ targets }) : { ok: false, error };
      },
      async completeImageUpload({ resourceUrls }) {
        const { files, error } = await completeStagedUploads(client, resourceUrls);
        return files ? succeed({ files }) : { ok: false, error };
      },
      showErrorToast: async ({ message }) => succeed(showError(message)),
    };
  }, [client, handle, showError]);
}
