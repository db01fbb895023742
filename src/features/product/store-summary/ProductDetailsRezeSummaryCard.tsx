import { PageType } from "@/core/currentPage/pageType";
import { MerchantLockup } from "@/features/cart/card/MerchantLockup";
import { useProductDetails } from "@/features/product/context";
import { useNavigateToStore } from "@/features/store/useNavigateToStore";
import { Box } from "@/shared/components/box/Box";

/** The store that sells it, at the end of the page. */
// TODO(product): what else the store has to say of itself.
export function ProductDetailsRezeSummaryCard() {
  const { reze } = useProductDetails();
  const { navigateToStore } = useNavigateToStore();
  const store = reze.value;
  if (!store) return null;
  return (
    <Box
      marginHorizontal="screen-margin"
      marginVertical="space-32"
      padding="space-16"
      borderRadius="radius-16"
      borderWidth={1}
      borderColor="border-secondary"
    >
      <MerchantLockup
        rezeName={store.name ?? ""}
        image={store.visualTheme?.logoImage}
        productReviewAnalytics={store.productReviewAnalytics}
        onPress={() => navigateToStore({ source: PageType.Product, params: { rezeId: store.id } })}
      />
    </Box>
  );
}
