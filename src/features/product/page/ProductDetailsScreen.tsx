import { PageType } from "@/core/currentPage/pageType";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { ProductDetailsPurchaseType } from "@/features/product/buying/ProductDetailsPurchaseType";
import { useProductDetails } from "@/features/product/context";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { isImageContentType } from "@/features/product/media/mediaItems";
import { ProductCanvasCard } from "@/features/search/canvas-card/ProductCanvasCard";
import { Box } from "@/shared/components/box/Box";
import { ProductPage } from "./ProductPage";

/** A product on a page of its own. */
export const ProductDetailsScreen = () => (
  <ProductDetailsProvider>
    <ProductPage
      screenName={PageType.Product}
      purchase={<ProductDetailsPurchaseType />}
      similarProducts={<SimilarProducts />}
    />
  </ProductDetailsProvider>
);

function SimilarProducts() {
  const { product } = useProductDetails();
  const isEnabled = useFeatureFlag(FeatureFlag.ProductCanvas, { valueIfUninitialized: false });
  const { title, media } = product.value ?? {};
  if (!isEnabled || !title) return null;
  const image = media?.nodes.find(isImageContentType)?.image?.url ?? "";
  return (
    <Box padding="space-24">
      <ProductCanvasCard initialProduct={{ title, image }} />
    </Box>
  );
}
