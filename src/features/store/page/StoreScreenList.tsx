import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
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
        productId: item.id,
        productTitle: item.title,
        variantId: item.variantId,
        brokerId: rezeId,
        webUrl: item.url,
        rezeName: item.rezeName,
        rezeHasNativePagesEnabled: item.reze?.nativeProductPagesEnabled,
        isProductDiscoveryEligible: item.isProductDiscoveryEligible,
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
