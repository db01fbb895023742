import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { productPageOf } from "@/features/feed/products/productPageOf";
import type { ProductModel } from "@/features/feed/types";
import { useNavigateToProductPage } from "@/features/product/useNavigateToProductPage";
import { StoreSection } from "@/features/store/sections/StoreSection";
import { ListFooter } from "@/navigation/chrome/ListFooter";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import { type StoreSectionRecord, useStoreScreenContext } from "./context";
import { StoreProducts } from "./StoreProducts";
import { StoreScreenListHeader } from "./StoreScreenListHeader";

/** All that a store has to show, in the server's order. */
export function StoreScreenList() {
  const { rezeId, sections, onScroll } = useStoreScreenContext();
  const { navigateToProductPage } = useNavigateToProductPage();
  const { send } = useActions(() => ({
    goToProductPage: ({ item }: { item: ProductModel }) =>
      navigateToProductPage({
        ...productPageOf(item),
        referralPageType: PageType.Store,
        referralPageValue: rezeId,
      }),
  }));
  return (
    <VirtualizedTrackingProvider>
      <ProductActionsProvider goToProductPage={send.goToProductPage}>
        <RecyclingList
          data={sections.value}
          keyExtractor={({ id }) => id}
          getItemType={({ __typename }) => __typename}
          estimatedItemSize={600}
          renderItem={({ item, index }) => <Section section={item} index={index} />}
          onScroll={onScroll}
          ListHeaderComponent={<StoreScreenListHeader />}
          ListFooterComponent={<ListFooter />}
        />
      </ProductActionsProvider>
    </VirtualizedTrackingProvider>
  );
}

// TODO(store): the other kinds of sections, and the layout that each one asks for.
function Section({ section, index }: { section: StoreSectionRecord; index: number }) {
  if (section.__typename !== "ProductsSection") return null;
  return (
    <StoreSection section={section} sectionYPosition={index}>
      <StoreProducts section={section} />
    </StoreSection>
  );
}
