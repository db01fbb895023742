import { useMemo } from "react";
import { createFalClient, type FalClient } from "./createFalClient";
import { useMinisProxyFetch } from "./useMinisProxyFetch";

/** The mini's own client of the AI service: a job that outlives the mini still goes under its name. */
export function useFalAi(): FalClient {
  const { minisProxyFetch } = useMinisProxyFetch();
  return useMemo(() => createFalClient(minisProxyFetch), [minisProxyFetch]);
}
