export type { FalClient, QueueStatus, SubscribeOptions } from "./createFalClient";
export { useFalAi } from "./useFalAi";
export { type MinisProxyFetch, useMinisProxyFetch } from "./useMinisProxyFetch";
