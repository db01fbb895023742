const prefetcher = { prefetch: (_rezeId: string): void => undefined };

/** TODO(store): loads a store's page ahead, once for each store. */
export const useLazyStorePrefetch = () => prefetcher;
