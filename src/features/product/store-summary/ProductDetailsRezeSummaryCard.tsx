import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { MemoizedProductRezeSummaryCard } from "./ProductRezeSummaryCard";

/** The store that sells it, at the end of the page. */
export function ProductDetailsRezeSummaryCard() {
  const { reze, nonCriticalProductDetailsDeferred } = useProductDetails();
  const { navigateToStore } = useNavigateToStore();
  const { send } = useActions(() => ({
    openStore() {
      const rezeId = reze.peek()?.id;
      if (rezeId) navigateToStore({ source: PageType.Product, params: { rezeId } });
    },
  }));
  const store = reze.value;
  if (!store || nonCriticalProductDetailsDeferred.value) return null;
  return (
    <Box paddingTop="space-24" paddingHorizontal="screen-margin" paddingBottom="space-36">
      <MemoizedProductRezeSummaryCard reze={store} onViewProfile={send.openStore} />
    </Box>
  );
}
