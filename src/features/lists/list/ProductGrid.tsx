import { type ReactElement, type ReactNode, useMemo } from "react";
import type { PageType } from "@/core/currentPage/pageType";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { ProductCardListPlaceholder } from "@/features/feed/placeholders/productPlaceholders";
import { productPageOf } from "@/features/feed/products/productPageOf";
import type { ProductModel } from "@/features/feed/types";
import { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import type { ScreenHeaderOptions } from "@/navigation/chrome/ScreenHeader";
import type { FetchNextPage } from "@/navigation/chrome/useNextPage";
import { usePerformanceMeasureProps } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { GridListItem } from "@/shared/components/grid/GridListItem";
import { generateGridRowData } from "@/shared/components/grid/gridRows";
import { useItemsPerRow } from "@/shared/components/grid/useItemsPerRow";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { FavoriteProductCard } from "./FavoriteProductCard";

interface Props {
  pageType: typeof PageType.FavoritesTab | typeof PageType.ProductListDetails;
  headerOptions: ScreenHeaderOptions;
  products: readonly ProductModel[];
  isLoading: boolean;
  isRefetching: boolean;
  hasNextPage: boolean;
  fetchMore: FetchNextPage;
  refetch: () => void;
  ListHeaderComponent?: ReactElement;
  ListEmptyComponent: ReactElement;
  ListFooterComponent?: ReactNode;
  /** Points kept free at the end, for what floats there. */
  roomBelow?: number;
}

/** A screen of saved products, two to a row. */
export function ProductGrid({
  pageType,
  headerOptions,
  products,
  isLoading,
  isRefetching,
  hasNextPage,
  fetchMore,
  refetch,
  ListHeaderComponent,
  ListEmptyComponent,
  ListFooterComponent,
  roomBelow,
}: Props) {
  const itemsPerRow = useItemsPerRow({});
  const contentStyle = useMemo(() => (roomBelow ? { paddingBottom: roomBelow } : undefined), [roomBelow]);
  const rows = useMemo(() => generateGridRowData({ data: products, itemsPerRow }), [products, itemsPerRow]);
  const { navigateToProductPage } = useNavigateToProductPage();
  const { reportFavoriteProductView, reportFavoriteProductPress } = useFavoritesEventReporting();
  const measured = usePerformanceMeasureProps([!isLoading]);
  return (
    <ProductActionsProvider
      goToProductPage={({ item }) =>
        navigateToProductPage({ ...productPageOf(item), referralPageType: pageType })
      }
    >
      <PagedListScreen
        screenName={pageType}
        performanceMeasureProps={measured}
        headerOptions={headerOptions}
        data={rows}
        keyExtractor={({ data }) => data.map(({ id, variantId }) => `${id}-${variantId}`).join()}
        estimatedItemSize={290}
        renderItem={({ item: { data }, index }) => (
          <Box paddingHorizontal="screen-margin" paddingBottom="space-16">
            <GridListItem
              item={data}
              index={index}
              itemsPerRow={itemsPerRow}
              spaceBetweenItems="space-12"
              renderGridItem={({ item }) => (
                <FavoriteProductCard
                  product={item}
                  onView={(product) => reportFavoriteProductView({ product })}
                  onPress={(product) => reportFavoriteProductPress({ product, pageType })}
                />
              )}
            />
          </Box>
        )}
        loading={isLoading}
        LoadingComponent={
          <Box paddingHorizontal="screen-margin">
            <ProductCardListPlaceholder />
          </Box>
        }
        ListHeaderComponent={ListHeaderComponent}
        ListEmptyComponent={ListEmptyComponent}
        ListFooterComponent={ListFooterComponent}
        hasNextPage={hasNextPage}
        onEndReached={fetchMore}
        onRefresh={refetch}
        refreshing={isRefetching}
        contentContainerStyle={contentStyle}
      />
    </ProductActionsProvider>
  );
}
