import { useRoute } from "@react-navigation/native";
import { pick } from "es-toolkit/object/pick";
import { type ReactNode, useMemo } from "react";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { ProductSearchResultsLogger } from "@/features/store/results/ProductSearchResultsLogger";
import { ProductSearchProvider } from "@/features/store/search/productSearch";
import { ProductSearchAnalyticsProvider } from "@/features/store/search/productSearchAnalytics";
import { useRezeProductSearchAnalyticsLogger } from "@/features/store/search/useRezeProductSearchAnalyticsLogger";
import { useRezeProductSearchProxy } from "@/features/store/search/useRezeProductSearchProxy";
import { useStoreScreenContext } from "./context";
import { filtersStateParams } from "./filtersStateParams";

/** Searches among the products of the store whose page this is, at first with the filters that the route names. */
export function StoreProductSearch({ children }: { children: ReactNode }) {
  const params = useRoute().params as (FiltersState & { promotedProductId?: string }) | undefined;
  const promotedProductId = params?.promotedProductId;
  const { rezeId, pageData } = useStoreScreenContext();
  const initialFilters = useMemo((): FiltersState => pick(params ?? {}, [...filtersStateParams]), [params]);
  const config = useMemo(() => ({ rezeId, promotedProductId }), [rezeId, promotedProductId]);
  const logger = useRezeProductSearchAnalyticsLogger({ rezeId, corvaneId: pageData.value.rezeCorvaneId });
  return (
    <ProductSearchProvider
      searchProxy={useRezeProductSearchProxy}
      searchProxyConfig={config}
      initialFilters={initialFilters}
    >
      <ProductSearchAnalyticsProvider value={logger}>
        <ProductSearchResultsLogger />
        {children}
      </ProductSearchAnalyticsProvider>
    </ProductSearchProvider>
  );
}
