import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { productImageWidth } from "@/features/product/data/productImageWidth";

/** Asks anew for what a product's page, which shows cached data first, says of a variant. Nobody waits for it. */
export function useUpdateDiscoveryProduct() {
  const client = useApolloClient();

  async function update(variantId: string) {
    // Few pushes need it, and it holds a good part of the product page's documents.
    const { DiscoveryProductVariantDocument } = await import("./discoveryProductVariant.generated");
    await client.query({
      query: DiscoveryProductVariantDocument,
      variables: { variantId, imageWidth: productImageWidth(), skipUserContext: false },
      fetchPolicy: "network-only",
    });
  }
  return { updateVariant: (variantId: string) => void update(variantId).catch(bugsnag.warn) };
}
