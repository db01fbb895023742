import { NetworkStatus } from "@apollo/client";
import type { ReactElement, Ref } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { useProductSearch } from "@/features/store/search/productSearch";
import { ListFooter } from "@/navigation/chrome/ListFooter";
import { useNextPage } from "@/navigation/chrome/useNextPage";
import type { Columns } from "@/shared/components/grid/useItemsPerRow";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import type { RecyclingListHandle, RecyclingListProps } from "@/shared/components/recycling-list/types";
import { InPlaceOfProducts } from "./InPlaceOfProducts";
import { ProductRow } from "./ProductRow";
import { StoreProductActions } from "./StoreProductActions";
import { useProductRows } from "./useProductRows";

interface Props extends Columns, Pick<RecyclingListProps<unknown>, "onScroll" | "contentContainerStyle"> {
  ref?: Ref<RecyclingListHandle>;
  ListHeaderComponent?: ReactElement;
  /** When nothing was found. */
  ListEmptyComponent: ReactElement;
  /** Stands for the products while what belongs above them is on its way, and would push them down. */
  placeholder?: ReactElement;
  /** What else a pull asks for anew. */
  onRefresh?: () => void;
}

/** The products that the search around it has found, page by page, under the rest of the screen. */
export function ProductSearchResults({
  ListEmptyComponent,
  placeholder,
  onRefresh,
  itemsPerRow,
  itemsPerRowAtLargeTextScales,
  ...list
}: Props) {
  const { results, networkStatus, fetchMore, refetch } = useProductSearch();
  const { rows, columns } = useProductRows({ itemsPerRow, itemsPerRowAtLargeTextScales });
  const nextPage = useNextPage(async () => (placeholder ? undefined : fetchMore()));
  const shown = placeholder ? noRows : rows;
  return (
    <VirtualizedTrackingProvider>
      <StoreProductActions>
        <RecyclingList
          {...list}
          data={shown}
          keyExtractor={({ id }) => id}
          estimatedItemSize={280}
          renderItem={({ item, index }) => (
            <ProductRow products={item.data} index={index} columns={columns} />
          )}
          onEndReached={nextPage.reachEnd}
          onEndReachedThreshold={1}
          ListEmptyComponent={placeholder ?? <InPlaceOfProducts whenNothingFound={ListEmptyComponent} />}
          ListFooterComponent={
            <ListFooter
              hasNextPage={results?.pageInfo.hasNextPage}
              isEmpty={shown.length === 0}
              nextPage={nextPage}
            />
          }
          pullToRefresh={{
            refreshing: networkStatus === NetworkStatus.refetch,
            onRefresh() {
              onRefresh?.();
              void refetch();
            },
          }}
        />
      </StoreProductActions>
    </VirtualizedTrackingProvider>
  );
}

const noRows: [] = [];
