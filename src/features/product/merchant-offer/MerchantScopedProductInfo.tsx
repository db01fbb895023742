import { PageType } from "@/core/currentPage/pageType";
import { ProductDetailsPurchaseType } from "@/features/product/buying/ProductDetailsPurchaseType";
import { useProductDetails } from "@/features/product/context";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { MerchantLockup } from "@/shop/store/MerchantLockup";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { ProductAutomaticDiscountRow } from "./ProductAutomaticDiscountRow";
import { ProductShippingInfoRow } from "./ProductShippingInfoRow";

/** One merchant's offer of a product that others sell too: who, how and for how much, set off from the product. */
export function MerchantScopedProductInfo() {
  const { product, showDropSection } = useProductDetails();
  // A drop's steps stand in the place of buying.
  if (!product.value || showDropSection.value) return null;
  return (
    <Box
      testID="merchant-scoped-product-info"
      borderWidth={0.25}
      borderColor="bg-fill-fixed-dark"
      borderRadius="radius-20"
      marginTop="space-12"
      marginHorizontal="screen-margin"
      padding="card-padding"
      gap="card-padding"
    >
      <MerchantScopedHeader />
      <VStack gap="space-12">
        <ProductShippingInfoRow />
        <ProductAutomaticDiscountRow />
      </VStack>
      {/* It keeps the screen's margin by itself, and the card has its own. */}
      <Box marginHorizontal="-screen-margin">
        <ProductDetailsPurchaseType showHorizontalButtons paddingTop="space-0" />
      </Box>
    </Box>
  );
}

function MerchantScopedHeader() {
  const { reze } = useProductDetails();
  const { rezeLogoInteraction } = useProductDetailsReportingProvider();
  const { navigateToStore } = useNavigateToStore();
  const store = reze.value;
  if (!store) return null;
  return (
    <MerchantLockup
      rezeName={store.name ?? ""}
      image={store.visualTheme?.logoImage}
      numberOfLines={2}
      onPress={() => {
        rezeLogoInteraction();
        navigateToStore({ source: PageType.UniversalProduct, params: { rezeId: store.id } });
      }}
    />
  );
}
