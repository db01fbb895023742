import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { useIdLookups } from "@/navigation/links/router/useIdLookups";
import { MinisProductStoreDocument } from "./actions.generated";

/** Minis know stores and products by their numbers on the commerce platform, the app knows a store by its broker id. */
export function useBrokerId() {
  const client = useApolloClient();
  const { rezeIdByCorvaneRezeId } = useIdLookups();
  return useMemo(() => {
    async function storeByProductId(productId: string) {
      const variables = { productInput: { productId } };
      const { data } = await client.query({ query: MinisProductStoreDocument, variables });
      if (!data?.storefrontProduct) {
        throw new Error(t("MinisPlatform.SDK.BuyProduct.NoProductReturnFromApiError"));
      }
      const { reze } = data.storefrontProduct;
      if (!reze) throw new Error(`Could not find Reze for productId ${productId}`);
      return reze;
    }
    return {
      async brokerIdByRezeId(corvaneRezeId: string) {
        const id = await rezeIdByCorvaneRezeId(corvaneRezeId);
        if (!id) throw new Error(`Could not find the store ${corvaneRezeId}`);
        return id;
      },
      brokerIdByProductId: async (productId: string) => (await storeByProductId(productId)).id,
      storeByProductId,
    };
  }, [client, rezeIdByCorvaneRezeId]);
}
