import { ProductPreview } from "@app/schema";
import { useRoute } from "@react-navigation/native";
import { useMemo } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { calculateGridItemPosition } from "@/core/lib/gridPosition";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { ProductCardListPlaceholder } from "@/features/feed/placeholders/productPlaceholders";
import { toProduct } from "@/features/feed/products/toProduct";
import { EmptySection } from "@/features/feed/screens/EmptySection";
import type { ProductModel } from "@/features/feed/types";
import { FeedProductCard } from "@/features/orders/recommendations/products/FeedProductCard";
import { PaginatedGridScreen } from "@/navigation/chrome/PaginatedGridScreen";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { useGalleryTracking } from "./useGalleryTracking";
import { useProductsSectionQuery } from "./useProductsSectionQuery";

export interface ProductsSectionScreenParams {
  sectionId: string;
}

/** Every product of a section that an older shopping feed shows some of. */
export function ProductsSectionScreen() {
  const { sectionId } = useRoute().params as ProductsSectionScreenParams;
  const section = useProductsSectionQuery({ sectionId });
  const { isAccessibleFontScale } = useTextScaleSettings();
  const tracking = useGalleryTracking({ sectionId, pageType: PageType.FeedProductsSection });
  const { navigateToProductPage } = useNavigateToProductPage();
  const products = useMemo(
    () =>
      section.products.map((product, index) =>
        toProduct({
          product,
          sectionData: { sectionId },
          ...calculateGridItemPosition({ index, itemsPerRow: isAccessibleFontScale ? 1 : 2 }),
        }),
      ),
    [section.products, sectionId, isAccessibleFontScale],
  );
  const open = ({ id, url, title, defaultVariantId, eventData, reze, ...product }: ProductModel) =>
    navigateToProductPage({
      productId: id,
      webUrl: url,
      productTitle: title,
      variantId: defaultVariantId,
      brokerId: eventData.brokerId,
      referralPageType: PageType.FeedProductsSection,
      referralPageValue: sectionId,
      rezeHasNativePagesEnabled: reze?.nativeProductPagesEnabled,
      isProductDiscoveryEligible: product.isProductDiscoveryEligible,
    });

  return (
    <ProductActionsProvider>
      <PaginatedGridScreen
        useGutters
        screenName={PageType.FeedProductsSection}
        headerOptions={section}
        data={products}
        loading={section.loading}
        LoadingComponent={
          <ProductCardListPlaceholder showRezeTitle productPreview={ProductPreview.STANDARD} />
        }
        error={section.error}
        onRetry={() => void section.refetch().catch(showQueryError)}
        ListEmptyComponent={<EmptySection sectionId={sectionId} />}
        hasNextPage={section.hasNextPage}
        onEndReached={section.fetchMore}
        renderGridItem={({ item }) => (
          <FeedProductCard
            product={item}
            listLength={products.length}
            allowContentFeedback={section.allowContentFeedback}
            onView={tracking.onProductView}
            onLongPress={tracking.onProductLongPress}
            onPress={(product) => {
              tracking.onProductPress(product);
              open(product);
            }}
          />
        )}
      />
    </ProductActionsProvider>
  );
}
