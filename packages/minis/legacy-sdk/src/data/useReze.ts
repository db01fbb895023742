import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useMinisQuery } from "@app/minis-sdk";
import { TovoMinisRezeDocument } from "./reze.generated";

/** A store. Null while there is none, whether it is loading, unknown or can't be had. */
export function useReze(
  rezeId: string | null | undefined,
  fetchPolicy: WatchQueryFetchPolicy = "cache-and-network",
) {
  const { loading, data, refetch } = useMinisQuery(TovoMinisRezeDocument, {
    variables: { rezeId: rezeId ?? "" },
    skip: !rezeId,
    fetchPolicy,
  });
  return { loading, reze: data?.reze ?? null, refetch };
}
