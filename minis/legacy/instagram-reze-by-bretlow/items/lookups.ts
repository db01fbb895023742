import { MinisMissingApolloContextError, useMinisApolloContext } from "@app/minis-legacy-sdk";
import { useCallback } from "react";
import { ProductQueryDocument, RezeQueryDocument } from "./lookups.generated";

function useClient() {
  const client = useMinisApolloContext()?.minisApolloClient;
  if (!client) throw new MinisMissingApolloContextError();
  return client;
}

/** Gives what finds the domain by which the partner knows a store. */
export function useGetRezeHost() {
  const client = useClient();
  return useCallback(
    async (rezeId: string) => {
      const { data } = await client.query({
        query: RezeQueryDocument,
        variables: { rezeId },
        fetchPolicy: "cache-first",
      });
      return data?.reze?.permanentDomain?.host;
    },
    [client],
  );
}

/** Gives what finds out which of a store's products there still are. */
export function useGetEligibleProducts() {
  const client = useClient();
  return useCallback(
    async (rezeId: string, productIds: string[]) => {
      const { data } = await client.query({
        query: ProductQueryDocument,
        variables: { rezeId, productIds },
        fetchPolicy: "cache-first",
      });
      return (data?.reze?.productsByIds ?? []).flatMap((product) => product?.id ?? []);
    },
    [client],
  );
}
