import type { ApolloCache } from "@apollo/client";
import { useEffect } from "react";

/** Lends the cache to the developer's console, as `apolloCache`. */
export function useApolloCacheDebugger(cache: ApolloCache) {
  useEffect(() => {
    const console = globalThis as { apolloCache?: ApolloCache };
    console.apolloCache = cache;
    return () => {
      delete console.apolloCache;
    };
  }, [cache]);
}
