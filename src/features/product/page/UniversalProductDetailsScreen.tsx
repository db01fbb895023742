import { PageType } from "@/core/currentPage/pageType";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { MerchantScopedProductInfo } from "@/features/product/merchant-offer/MerchantScopedProductInfo";
import { ProductPage } from "./ProductPage";

/** A product that several merchants sell, as one of them offers it. */
export const UniversalProductDetailsScreen = () => (
  <ProductDetailsProvider>
    <ProductPage screenName={PageType.UniversalProduct} purchase={<MerchantScopedProductInfo />} />
  </ProductDetailsProvider>
);
