import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { useActions, useConst } from "@/core/state/hooks";
import { prefetch } from "@/network/hooks/prefetch";
import { StoreDocument } from "./page/store.generated";

/** Gives what loads a store's page ahead, once for each store. */
export function useLazyStorePrefetch() {
  const client = useApolloClient();
  const asked = useConst(() => new Set<string>());
  return useActions(() => ({
    prefetch(rezeId: string) {
      if (asked.has(rezeId)) return;
      asked.add(rezeId);
      void prefetch(client, StoreDocument, { id: rezeId, includeMinisV2: true }, { label: "a store" });
    },
  })).send;
}

interface Options {
  skip?: boolean;
  /** Milliseconds. */
  delay?: number;
}

/** Loads a store's page ahead while the user is likely to go there. */
export function useStorePrefetch(rezeId: string | undefined, { skip = false, delay = 0 }: Options = {}) {
  const { prefetch } = useLazyStorePrefetch();
  useEffect(() => {
    if (skip || !rezeId) return;
    if (delay) setTimeout(() => prefetch(rezeId), delay);
    else prefetch(rezeId);
  }, [rezeId, skip, delay, prefetch]);
}
