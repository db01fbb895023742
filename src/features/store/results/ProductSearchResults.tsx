import { NetworkStatus } from "@apollo/client";
import { type ReactElement, type Ref, useMemo } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { productPageOf } from "@/features/feed/products/productPageOf";
import { toProduct } from "@/features/feed/products/toProduct";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { ProductModel } from "@/features/feed/types";
import { useNavigateToProductPage } from "@/features/product/useNavigateToProductPage";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";
import { ListFooter } from "@/navigation/chrome/ListFooter";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { GridListItem } from "@/shared/components/grid/GridListItem";
import { generateGridRowData } from "@/shared/components/grid/gridRows";
import { type Columns, useItemsPerRow } from "@/shared/components/grid/useItemsPerRow";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import type { RecyclingListHandle, RecyclingListProps } from "@/shared/components/recycling-list/types";
import { ProductGridPlaceholder } from "./ProductGridPlaceholder";
import { StoreProductCard } from "./StoreProductCard";

interface Props extends Columns, Pick<RecyclingListProps<unknown>, "onScroll" | "contentContainerStyle"> {
  ref?: Ref<RecyclingListHandle>;
  ListHeaderComponent?: ReactElement;
  /** When nothing was found. */
  ListEmptyComponent: ReactElement;
  /** What else a pull asks for anew. */
  onRefresh?: () => void;
}

/** The products that the search around it has found, page by page, under the rest of the screen. */
export function ProductSearchResults({
  ListEmptyComponent,
  onRefresh,
  itemsPerRow,
  itemsPerRowAtLargeTextScales,
  ...list
}: Props) {
  const { products, results, networkStatus, fetchMore, refetch } = useProductSearch();
  const logger = useProductSearchAnalytics();
  const { getPageType, getPageValue } = useCurrentPageData();
  const { navigateToProductPage } = useNavigateToProductPage();
  const { send } = useActions(() => ({
    goToProductPage: ({ item }: { item: ProductModel }) =>
      navigateToProductPage({
        ...productPageOf(item),
        referralPageType: getPageType(),
        referralPageValue: getPageValue(),
      }),
  }));

  const columns = useItemsPerRow({ itemsPerRow, itemsPerRowAtLargeTextScales });
  const { cardWidth } = useCardWidth("GRID");
  const rows = useMemo(() => {
    const cards = products.map((product, place) =>
      toProduct({
        product,
        imageWidth: cardWidth,
        xPos: place % columns,
        yPos: Math.floor(place / columns),
      }),
    );
    return generateGridRowData({ data: cards, itemsPerRow: columns });
  }, [products, cardWidth, columns]);

  const isUnderWay = networkStatus !== undefined && networkStatus < NetworkStatus.ready;
  const inPlaceOfProducts = results ? (
    ListEmptyComponent
  ) : isUnderWay ? (
    <ProductGridPlaceholder />
  ) : (
    <QueryErrorView refetch={() => void refetch()} />
  );
  return (
    <VirtualizedTrackingProvider>
      <ProductActionsProvider goToProductPage={send.goToProductPage}>
        <RecyclingList
          {...list}
          data={rows}
          keyExtractor={({ id }) => id}
          estimatedItemSize={280}
          renderItem={({ item, index }) => (
            <Box paddingHorizontal="screen-margin">
              <GridListItem
                item={item.data}
                index={index}
                itemsPerRow={columns}
                spaceBetweenItems="space-12"
                verticalSpaceBetweenItems="space-20"
                renderGridItem={({ item: product }) => (
                  <StoreProductCard
                    product={product}
                    trackingId={`search ${product.id}`}
                    onImpression={logger.onSearchResultImpression}
                    onPress={logger.onSearchResultTapped}
                  />
                )}
              />
            </Box>
          )}
          onEndReached={() => void fetchMore()}
          onEndReachedThreshold={1}
          ListEmptyComponent={inPlaceOfProducts}
          ListFooterComponent={
            <ListFooter hasNextPage={results?.pageInfo.hasNextPage} isEmpty={rows.length === 0} />
          }
          pullToRefresh={{
            refreshing: networkStatus === NetworkStatus.refetch,
            onRefresh() {
              onRefresh?.();
              void refetch();
            },
          }}
        />
      </ProductActionsProvider>
    </VirtualizedTrackingProvider>
  );
}
