/** TODO(orders): loads the list's first page ahead, unless the tracking tab stands in its place. */
export const usePrefetchOrders = () => ({ prefetchOrders: async (_force = false) => undefined });
