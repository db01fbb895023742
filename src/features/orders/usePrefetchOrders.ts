/** TODO(orders list): loads its first page ahead, unless the tracking tab stands in its place. */
export const usePrefetchOrders = () => ({ prefetchOrders: async (_force = false) => undefined });
