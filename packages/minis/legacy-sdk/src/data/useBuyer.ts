// What the server has learnt of the user's taste.
import { MinisMissingApolloContextError, useMinisApolloContext, useMinisQuery } from "@app/minis-sdk";
import { useActions } from "@/core/state/hooks";
import { TovoMinisBuyerAttributesDocument, TovoMinisRecommendedProductIdsDocument } from "./buyer.generated";

export function useBuyerAttributes() {
  const { loading, data } = useMinisQuery(TovoMinisBuyerAttributesDocument, {
    fetchPolicy: "cache-and-network",
  });
  const { genderAffinity, categoryAffinities } = data?.buyerAttributes ?? {};
  return { loading, genderAffinity, categoryAffinities };
}

export function useRecommendedProductIds() {
  const client = useMinisApolloContext()?.minisApolloClient;
  return useActions(() => ({
    async fetchRecommendedProductIds() {
      if (!client) throw new MinisMissingApolloContextError();
      const { data } = await client.query({ query: TovoMinisRecommendedProductIdsDocument });
      return data?.recommendedProductIds;
    },
  })).send;
}
