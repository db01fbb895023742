import { useRoute } from "@react-navigation/native";
import { pick } from "es-toolkit/object/pick";
import { useMemo, useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { CategoryTabBar } from "@/features/store/category-tabs/CategoryTabBar";
import { FiltersBar } from "@/features/store/filters/FiltersBar";
import { filtersStateParams } from "@/features/store/page/filtersStateParams";
import { MessageFormatter } from "@/features/store/results/messageFormats";
import { ProductSearchResults } from "@/features/store/results/ProductSearchResults";
import { ProductSearchResultsLogger } from "@/features/store/results/ProductSearchResultsLogger";
import { SearchResultsCount } from "@/features/store/results/SearchResultsCount";
import { ProductSearchProvider } from "@/features/store/search/productSearch";
import { ProductSearchAnalyticsProvider } from "@/features/store/search/productSearchAnalytics";
import { RezeTypeaheadWithSearchBar } from "@/features/store/search/RezeTypeaheadWithSearchBar";
import { useRezeProductSearchAnalyticsLogger } from "@/features/store/search/useRezeProductSearchAnalyticsLogger";
import { useRezeProductSearchProxy } from "@/features/store/search/useRezeProductSearchProxy";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { NoSearchResults } from "./NoSearchResults";
import { StoreMetaDocument } from "./storeMeta.generated";
import type { ProductListingParams } from "./useNavigateToProductListing";

/** The first page fills a screen. */
const FIRST_PAGE = 6;

/** What a search inside a store, or a link with filters, finds there. */
// TODO(store): the store's offers above its products.
export function ProductListingScreen() {
  const params = useRoute().params as ProductListingParams;
  const { rezeId, initialQuery } = params;
  const initialFilters = useMemo(
    (): FiltersState => ({
      ...pick(params as FiltersState, [...filtersStateParams]),
      dynamicFilterVAvailability: '{"available":true}',
      inStock: true,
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
  const counts = useMemo(() => new MessageFormatter(name ? [countIn(name)] : []), [name]);
  const [isSearching, setIsSearching] = useState(false);

  return (
    <ProductSearchProvider
      searchProxy={useRezeProductSearchProxy}
      searchProxyConfig={config}
      defaultFilters={defaultFilters}
      initialFilters={initialFilters}
    >
      <ProductSearchAnalyticsProvider value={logger}>
        <ProductSearchResultsLogger />
        <TabBarContextSetter
          searchTargetType="reze_search"
          rezeId={rezeId}
          rezeName={name ?? undefined}
          query={initialQuery}
        />
        <BaseLayout screenName={PageType.ProductListing} renderAfterInteraction={false}>
          <NavigationHeader
            titleComponent={
              <Text variant="navigationTitle" accessibilityRole="header" numberOfLines={1}>
                {initialQuery || name}
              </Text>
            }
            rightElements={
              <IconButton
                name="search"
                variant="text"
                color="text"
                accessibilityLabel={t("Store.Search.Open")}
                onPress={() => {
                  logger.onSearchBarTapped();
                  setIsSearching(true);
                }}
              />
            }
          />
          <ProductSearchResults
            ListHeaderComponent={
              <Box paddingBottom="space-16">
                <CategoryTabBar />
                <FiltersBar />
                <SearchResultsCount formatter={counts} />
              </Box>
            }
            ListEmptyComponent={<NoSearchResults />}
          />
          {isSearching && (
            <RezeTypeaheadWithSearchBar
              rezeId={rezeId}
              rezeName={name}
              initialQuery={initialQuery}
              onClose={() => setIsSearching(false)}
            />
          )}
        </BaseLayout>
      </ProductSearchAnalyticsProvider>
    </ProductSearchProvider>
  );
}

const countIn = (storeName: string) => ({
  isSatisfied: () => true,
  getMessage: (_: unknown, __: unknown, count: number) =>
    t("Store.ProductListing.ProductCount", { count, totalCount: count, storeName }),
});
