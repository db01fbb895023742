import { NetworkStatus } from "@apollo/client";
import { useMemo } from "react";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { PageType } from "@/core/currentPage/pageType";
import { FeedProvider } from "@/features/feed/context/FeedProvider";
import { FeedRow } from "@/features/feed/list/FeedRow";
import { getItemType, rowKeyOf, withRowKeys } from "@/features/feed/sections/listKeys";
import type { FeedSection, ProductModel } from "@/features/feed/types";
import { type StoreSectionRecord, useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_PILL_HEIGHT } from "@/features/store/page/metrics";
import { StoreContentsPlaceholder } from "@/features/store/page/StoreContentsPlaceholder";
import { useShowsContents } from "@/features/store/page/useShowsContents";
import { useTwinRows } from "@/features/store/page/useTwinRows";
import { DynamicStoreNavItemPills } from "@/features/store/pills/DynamicStoreNavItemPills";
import { ROW_PADDING, TOP_POSITION } from "@/features/store/pills/metrics";
import { PillsBackdrop } from "@/features/store/pills/PillsBackdrop";
import { useStickyPills } from "@/features/store/pills/useStickyPills";
import { InPlaceOfProducts } from "@/features/store/results/InPlaceOfProducts";
import { NoFilterResults } from "@/features/store/results/NoFilterResults";
import { ProductRow } from "@/features/store/results/ProductRow";
import { StoreProductActions } from "@/features/store/results/StoreProductActions";
import { useProductRows } from "@/features/store/results/useProductRows";
import { useProductSearch } from "@/features/store/search/productSearch";
import { StoreSectionContainer } from "@/features/store/sections/StoreSectionContainer";
import { useStoreSections } from "@/features/store/sections/useStoreSections";
import { ListFooter } from "@/navigation/chrome/ListFooter";
import { useNextPage } from "@/navigation/chrome/useNextPage";
import { Box } from "@/shared/components/box/Box";
import { ShownWhile } from "@/shared/components/motion/ShownWhile";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { DynamicStoreListHeader } from "./DynamicStoreListHeader";
import { ProductHeader } from "./ProductHeader";
import { useStoreFeed } from "./useStoreFeed";

type Row = { key: string } & (
  | { type: "StoreSection"; section: StoreSectionRecord; index: number }
  | { type: "FeedSection"; section: FeedSection }
  | { type: "ProductHeader" }
  | { type: "ProductRow"; products: readonly ProductModel[]; index: number }
);

/** A store as one list: what the merchant shows, what may suit the user, and then all products. */
export function DynamicStoreList() {
  const { rezeId, onScroll, refetch } = useStoreScreenContext();
  const { sections, model } = useStoreSections();
  const feed = useStoreFeed(rezeId);
  const { sections: feedSections } = feed;
  const search = useProductSearch();
  const { rows: productRows, columns } = useProductRows();

  const showsContents = useShowsContents();
  const showsProducts = showsContents && feed.isReady;
  const nextPage = useNextPage(async () => (showsProducts ? search.fetchMore() : undefined));
  const rows = useMemo((): Row[] => {
    if (!showsContents) return [];
    const storeSections = sections.map((section, index) => ({
      type: "StoreSection" as const,
      key: section.id,
      section,
      index,
    }));
    if (!showsProducts) return storeSections;
    return [
      ...storeSections,
      ...withRowKeys(feedSections).map((section) => ({
        type: "FeedSection" as const,
        key: rowKeyOf(section),
        section,
      })),
      { type: "ProductHeader", key: "products" },
      ...productRows.map(({ id, data }, index) => ({
        type: "ProductRow" as const,
        key: id,
        products: data,
        index,
      })),
    ];
  }, [showsContents, showsProducts, sections, feedSections, productRows]);

  // Only the row in the list lets the finger scroll the page.
  const { stickyTop, isSticky, aside } = useStickyPills();
  const pills = useTwinRows(isSticky);

  const renderRow = (row: Row) => {
    switch (row.type) {
      case "StoreSection":
        return (
          <Box paddingHorizontal="screen-margin" paddingBottom="space-32">
            <StoreSectionContainer key={row.key} section={row.section} index={row.index} model={model} />
          </Box>
        );
      case "FeedSection":
        return <FeedRow section={row.section} />;
      case "ProductHeader":
        return <ProductHeader />;
      case "ProductRow":
        return <ProductRow products={row.products} index={row.index} columns={columns} />;
    }
  };
  return (
    <FeedProvider pageType={PageType.Store} pageValue={rezeId} feedId={feed.feedId}>
      <StoreProductActions>
        <VirtualizedTrackingProvider>
          <RecyclingList
            testID="STORE_LIST"
            data={rows}
            keyExtractor={({ key }) => key}
            getItemType={(row) => (row.type === "FeedSection" ? getItemType(row.section) : row.type)}
            estimatedItemSize={280}
            renderItem={({ item }) => renderRow(item)}
            extraData={model}
            onScroll={onScroll}
            onEndReached={nextPage.reachEnd}
            onEndReachedThreshold={1}
            ListHeaderComponent={
              <DynamicStoreListHeader>
                <ShownWhile
                  signal={isSticky}
                  is={false}
                  position="absolute"
                  left={0}
                  right={0}
                  top={TOP_POSITION - ROW_PADDING}
                  style={aside}
                >
                  <DynamicStoreNavItemPills {...pills.inList} />
                </ShownWhile>
              </DynamicStoreListHeader>
            }
            ListEmptyComponent={StoreContentsPlaceholder}
            ListFooterComponent={
              <>
                {showsProducts && productRows.length === 0 && (
                  <InPlaceOfProducts whenNothingFound={<NoFilterResults />} />
                )}
                <ListFooter
                  hasNextPage={search.results?.pageInfo.hasNextPage}
                  isEmpty={!showsProducts || productRows.length === 0}
                  nextPage={nextPage}
                />
              </>
            }
            pullToRefresh={{
              refreshing: search.networkStatus === NetworkStatus.refetch,
              onRefresh() {
                void refetch();
                void search.refetch();
                void feed.refetch();
              },
            }}
          />
          {showsContents && (
            <>
              <PillsBackdrop height={stickyTop + DYNAMIC_STORE_PILL_HEIGHT + 2 * ROW_PADDING} />
              <ShownWhile
                signal={isSticky}
                is
                position="absolute"
                left={0}
                right={0}
                top={stickyTop - ROW_PADDING}
                style={aside}
              >
                <DynamicStoreNavItemPills {...pills.sticky} />
              </ShownWhile>
            </>
          )}
        </VirtualizedTrackingProvider>
      </StoreProductActions>
    </FeedProvider>
  );
}
