import { useRoute } from "@react-navigation/native";
import { pick } from "es-toolkit/object/pick";
import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { ProductListingCashSheet } from "@/features/store/cash-sheets/ProductListingCashSheet";
import { ONLY_AVAILABLE } from "@/features/store/filters/chosenFilters";
import { filtersStateParams } from "@/features/store/page/filtersStateParams";
import { ProductSearchLayout } from "@/features/store/results/ProductSearchLayout";
import { ProductSearchResultsLogger } from "@/features/store/results/ProductSearchResultsLogger";
import { ProductSearchProvider } from "@/features/store/search/productSearch";
import { ProductSearchAnalyticsProvider } from "@/features/store/search/productSearchAnalytics";
import { useRezeProductSearchAnalyticsLogger } from "@/features/store/search/useRezeProductSearchAnalyticsLogger";
import { useRezeProductSearchProxy } from "@/features/store/search/useRezeProductSearchProxy";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import type { ProductListingParams } from "@/shop/store/useNavigateToProductListing";
import { ProductListing } from "./ProductListing";
import { StoreMetaDocument } from "./storeMeta.generated";

/** The first page fills a screen. */
const FIRST_PAGE = 6;

/** What a search inside a store, or a link with filters, finds there. */
export function ProductListingScreen() {
  const params = useRoute().params as ProductListingParams;
  const { rezeId, initialQuery, focusSearchInput, showTovoCashStoreOfferSheet } = params;
  const initialFilters = useMemo(
    (): FiltersState => ({
      ...pick(params as FiltersState, [...filtersStateParams]),
      ...ONLY_AVAILABLE,
    }),
    [params],
  );
  const defaultFilters = useMemo(() => ({ query: initialQuery }), [initialQuery]);
  const config = useMemo(() => ({ rezeId, first: FIRST_PAGE }), [rezeId]);

  const meta = useQuerySignal(StoreMetaDocument, {
    variables: { id: rezeId },
    fetchPolicy: "cache-first",
    // The products can be shown without the store's name.
    useDefaultErrorHandling: false,
  });
  const { name, corvaneId } = meta.data.value?.reze ?? {};
  const logger = useRezeProductSearchAnalyticsLogger({ rezeId, corvaneId });

  return (
    <ProductSearchProvider
      searchProxy={useRezeProductSearchProxy}
      searchProxyConfig={config}
      defaultFilters={defaultFilters}
      initialFilters={initialFilters}
    >
      <ProductSearchAnalyticsProvider value={logger}>
        <ProductSearchResultsLogger />
        {showTovoCashStoreOfferSheet && <ProductListingCashSheet rezeId={rezeId} />}
        <TabBarContextSetter
          searchTargetType="reze_search"
          rezeId={rezeId}
          rezeName={name ?? undefined}
          query={initialQuery}
        />
        <ProductSearchLayout screenName={PageType.ProductListing}>
          <ProductListing rezeId={rezeId} rezeName={name} focusSearchInput={focusSearchInput} />
        </ProductSearchLayout>
      </ProductSearchAnalyticsProvider>
    </ProductSearchProvider>
  );
}
