import { useMinisApolloContext } from "@app/minis-legacy-sdk";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { globalIdOf, type ProductGroup } from "../offers";
import { useMixNMatchData } from "./MixNMatchDataProvider";
import { BrantelProductsDocument } from "./products.generated";

const PAGE_SIZE = 10;

/** Brings a group's products page by page, the first at once. */
export function useInfinityProducts({ productGroup: { id, products = [] } }: { productGroup: ProductGroup }) {
  const client = useMinisApolloContext()?.minisApolloClient;
  const { rezeId, mixNMatchOffersConfig, getProductsByGroup, addProductsToList } = useMixNMatchData();
  const [loading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isAsking = useRef(false);

  async function fetchMoreProducts() {
    const pageSize = mixNMatchOffersConfig.config?.num_of_searched_products ?? PAGE_SIZE;
    const ids = products.flatMap((product) => {
      const productId = product.corvane_id ?? product.id;
      return productId === undefined ? [] : globalIdOf(productId);
    });
    let consumed = getProductsByGroup(id, false).length;
    if (!client || isAsking.current || consumed >= ids.length) return;
    isAsking.current = true;
    setLoading(true);
    setFailed(false);
    try {
      let found = 0;
      // Products that are gone don't leave the page short.
      while (found < pageSize && consumed < ids.length) {
        const productIds = ids.slice(consumed, consumed + pageSize);
        // One answer each: a watched query would answer again with every heart.
        const { data } = await client.query({
          query: BrantelProductsDocument,
          variables: { rezeId, productIds },
        });
        if (!data?.reze) throw new Error("The store didn't answer");
        addProductsToList(data.reze.productsByIds, id);
        consumed += productIds.length;
        found = data.reze.productsByIds.filter(Boolean).length;
      }
    } catch {
      // The group offers another try.
      setFailed(true);
    } finally {
      isAsking.current = false;
      setLoading(false);
    }
  }

  const fetchFirstPage = useEffectEvent(() => {
    if (getProductsByGroup(id, false).length === 0) void fetchMoreProducts();
  });
  useEffect(() => fetchFirstPage(), []);
  return { loading, hasFailed, fetchMoreProducts };
}
