import { type ReactElement, useMemo } from "react";
import type { ScrollViewProps } from "react-native";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { productPageOf } from "@/features/feed/products/productPageOf";
import { FeedSheetProvider } from "@/features/feed/sheet/FeedSheetProvider";
import type { ProductModel } from "@/features/feed/types";
import { ListFooter } from "@/navigation/chrome/ListFooter";
import { useNextPage } from "@/navigation/chrome/useNextPage";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import type { RecyclingListProps } from "@/shared/components/recycling-list/types";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useProductAds } from "../results/useProductAds";
import { useModularSearch } from "./modularSearch";
import { SearchModuleView } from "./SearchModuleView";
import type { SearchModule } from "./searchModules";

interface Props
  extends Pick<ScrollViewProps, "keyboardDismissMode">,
    Pick<RecyclingListProps<SearchModule>, "onScroll"> {
  pageType: PageType;
  LoadingComponent: ReactElement;
  ListEmptyComponent: ReactElement;
  ListHeaderComponent?: ReactElement;
  /** Stands outside the list. */
  pinnedModule?: SearchModule;
  /** How near the end is when the next page comes, in heights of the list. Default 1. */
  onEndReachedThreshold?: number;
}

/** What the search around it has found, page by page. */
export function ModularSearchResultsList({
  pageType,
  LoadingComponent,
  ListEmptyComponent,
  ListHeaderComponent,
  pinnedModule,
  onEndReachedThreshold = 1,
  ...scrolling
}: Props) {
  const { modules, isLoading, error, results, fetchMore, refetch } = useModularSearch();
  const nextPage = useNextPage(fetchMore);
  const { navigateToProductPage } = useNavigateToProductPage();
  const ads = useProductAds();
  const { send } = useActions(() => ({
    goToProductPage: ({ item }: { item: ProductModel }) =>
      navigateToProductPage({
        ...productPageOf(item),
        referralPageType: pageType,
      }),
  }));

  const rows = useMemo(() => modules.filter((module) => module !== pinnedModule), [modules, pinnedModule]);

  if (error) return <QueryErrorView refetch={refetch} />;
  if (isLoading) return LoadingComponent;
  return (
    <VirtualizedTrackingProvider>
      <ProductActionsProvider {...send} {...ads}>
        <FeedSheetProvider>
          <RecyclingList
            testID="SEARCH_RESULTS"
            data={rows}
            keyExtractor={({ key }) => key}
            getItemType={({ type }) => type}
            estimatedItemSize={320}
            renderItem={({ item }) => (
              <Box paddingHorizontal="screen-margin" paddingBottom="space-24">
                <SearchModuleView module={item} pageType={pageType} />
              </Box>
            )}
            keyboardShouldPersistTaps="handled"
            onEndReached={nextPage.reachEnd}
            onEndReachedThreshold={onEndReachedThreshold}
            {...scrolling}
            ListHeaderComponent={ListHeaderComponent}
            ListEmptyComponent={ListEmptyComponent}
            ListFooterComponent={
              <ListFooter
                hasNextPage={results?.pageInfo.hasNextPage}
                isEmpty={!rows.length}
                nextPage={nextPage}
              />
            }
          />
        </FeedSheetProvider>
      </ProductActionsProvider>
    </VirtualizedTrackingProvider>
  );
}
