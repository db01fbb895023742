import { useApolloClient } from "@apollo/client/react";
import { filterDefined } from "@/core/lib/defined";
import { SimilarProductFragmentDoc } from "./similarProduct.generated";

/** A picture of each product that the results resemble. One that the app hasn't met yet has none until it does. */
export function useSimilarToImages(productIds: readonly string[] = []) {
  const { cache } = useApolloClient();
  return filterDefined(
    productIds.map((id) => {
      const product = cache.readFragment({
        id: cache.identify({ __typename: "DiscoveryProduct", id }),
        fragment: SimilarProductFragmentDoc,
        fragmentName: "SimilarProduct",
      });
      return product?.images?.[0];
    }),
  );
}
