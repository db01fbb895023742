import { type ReactElement, useEffect } from "react";
import type { ScrollViewProps } from "react-native";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import type { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { productPageOf } from "@/features/feed/products/productPageOf";
import { FeedSheetProvider } from "@/features/feed/sheet/FeedSheetProvider";
import type { ProductModel } from "@/features/feed/types";
import { useNavigateToProductPage } from "@/features/product/useNavigateToProductPage";
import { ListFooter } from "@/navigation/chrome/ListFooter";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { useProductAds } from "../results/useProductAds";
import { useModularSearch } from "./modularSearch";
import { SearchModuleView } from "./SearchModuleView";
import { useMerchantTrustProductsEnabled } from "./useMerchantTrustProductsEnabled";

interface Props extends Pick<ScrollViewProps, "keyboardDismissMode"> {
  pageType: PageType;
  LoadingComponent: ReactElement;
  ListEmptyComponent: ReactElement;
  ListHeaderComponent?: ReactElement;
}

/** What the search around it has found, page by page. */
export function ModularSearchResultsList({
  pageType,
  LoadingComponent,
  ListEmptyComponent,
  ListHeaderComponent,
  keyboardDismissMode,
}: Props) {
  const { modules, isLoading, error, results, fetchMore, refetch } = useModularSearch();
  const { navigateToProductPage } = useNavigateToProductPage();
  const ads = useProductAds();
  const { expose } = useMerchantTrustProductsEnabled();
  useEffect(() => expose(), [expose]);
  const { send } = useActions(() => ({
    goToProductPage: ({ item }: { item: ProductModel }) =>
      navigateToProductPage({
        ...productPageOf(item),
        referralPageType: pageType,
      }),
  }));

  if (error) return <QueryErrorView refetch={refetch} />;
  if (isLoading) return LoadingComponent;
  return (
    <VirtualizedTrackingProvider>
      <ProductActionsProvider {...send} {...ads}>
        <FeedSheetProvider>
          <RecyclingList
            testID="SEARCH_RESULTS"
            data={modules}
            keyExtractor={({ key }) => key}
            getItemType={({ type }) => type}
            estimatedItemSize={320}
            renderItem={({ item }) => (
              <Box paddingHorizontal="screen-margin" paddingBottom="space-24">
                <SearchModuleView module={item} pageType={pageType} />
              </Box>
            )}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={keyboardDismissMode}
            onEndReached={() => void fetchMore()}
            onEndReachedThreshold={1}
            ListHeaderComponent={ListHeaderComponent}
            ListEmptyComponent={ListEmptyComponent}
            ListFooterComponent={
              <ListFooter hasNextPage={results?.pageInfo.hasNextPage} isEmpty={!modules.length} />
            }
          />
        </FeedSheetProvider>
      </ProductActionsProvider>
    </VirtualizedTrackingProvider>
  );
}
