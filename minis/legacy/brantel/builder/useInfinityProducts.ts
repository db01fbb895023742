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
  // The list can ask for more before it is drawn with what has just come.
  const consumed = useRef(getProductsByGroup(id, false).length);

  async function fetchMoreProducts() {
    const pageSize = mixNMatchOffersConfig.config?.num_of_searched_products ?? PAGE_SIZE;
    const ids = products.flatMap((product) => {
      const productId = product.corvane_id ?? product.id;
      return productId === undefined ? [] : globalIdOf(productId);
    });
    if (!client || isAsking.current || consumed.current >= ids.length) return;
    isAsking.current = true;
    setLoading(true);
    setFailed(false);
    try {
      let found = 0;
      // Products that are gone don't leave the page short.
      while (found < pageSize && consumed.current < ids.length) {
        const productIds = ids.slice(consumed.current, consumed.current + pageSize);
        // One answer each: a watched query would answer again with every heart.
        const { data } = await client.query({
          query: BrantelProductsDocument,
          variables: { rezeId, productIds },
        });
        if (!data?.reze) throw new Error("The store didn't answer");
        addProductsToList(data.reze.productsByIds, id);
        consumed.current += productIds.length;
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
    if (consumed.current === 0) void fetchMoreProducts();
  });
  useEffect(() => fetchFirstPage(), []);
  return { loading, hasFailed, fetchMoreProducts };
}
