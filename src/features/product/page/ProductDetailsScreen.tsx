import { type SharedValue, useSharedValue } from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { ProductDetailsBundleTogetherSection } from "@/features/product/bundles/ProductDetailsBundleTogetherSection";
import { ProductDetailsIncludedInBundleSection } from "@/features/product/bundles/ProductDetailsIncludedInBundleSection";
import { ProductDetailsCheckoutProvider } from "@/features/product/buying/ProductDetailsCheckoutProvider";
import { ProductDetailsLimitedQuantityInfo } from "@/features/product/buying/ProductDetailsLimitedQuantityInfo";
import { ProductDetailsPromotionInlineBanner } from "@/features/product/buying/ProductDetailsPromotionInlineBanner";
import { ProductDetailsPurchaseType } from "@/features/product/buying/ProductDetailsPurchaseType";
import { ProductDetailsQuantityPicker } from "@/features/product/buying/ProductDetailsQuantityPicker";
import { ProductDetailsViewOrdersButton } from "@/features/product/buying/ProductDetailsViewOrdersButton";
import { useDropMediaShrinkSharedValue, useProductDetails } from "@/features/product/context";
import { ProductDetailsProvider } from "@/features/product/data/ProductDetailsProvider";
import { ProductDetailsDescription } from "@/features/product/description/ProductDetailsDescription";
import { ProductDetailsDiscounts } from "@/features/product/discounts/ProductDetailsDiscounts";
import { ProductDetailsDropSection } from "@/features/product/drops/ProductDetailsDropSection";
import { isImageContentType } from "@/features/product/media/mediaItems";
import { ProductDetailsMediaCarousel } from "@/features/product/media/ProductDetailsMediaCarousel";
import { Visible } from "@/features/product/media/Visible";
import { ProductDetailsExtensionTargetBox } from "@/features/product/minis/ProductDetailsExtensionTargetBox";
import { ProductDetailsMinisActionButtonEntrypoint } from "@/features/product/minis/ProductDetailsMinisActionButtonEntrypoint";
import { ProductDetailsMinisCardEntrypoints } from "@/features/product/minis/ProductDetailsMinisCardEntrypoints";
import { ProductDetailsMinisCollectionEntrypoints } from "@/features/product/minis/ProductDetailsMinisCollectionEntrypoints";
import { ProductDetailsVariantPicker } from "@/features/product/options/ProductDetailsVariantPicker";
import { ProductDetailsFeed } from "@/features/product/recommendations/ProductDetailsFeed";
import { ProductDetailsReviews } from "@/features/product/reviews/ProductDetailsReviews";
import { ProductDetailsShipping } from "@/features/product/shipping/ProductDetailsShipping";
import { ProductDetailsRezeSummaryCard } from "@/features/product/store-summary/ProductDetailsRezeSummaryCard";
import { ProductDetailsTitle } from "@/features/product/title/ProductDetailsTitle";
import { ProductCanvasCard } from "@/features/search/canvas-card/ProductCanvasCard";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { ProductDetailsARSpinner } from "./ProductDetailsARSpinner";
import { ProductDetailsHeader } from "./ProductDetailsHeader";
import { ProductDetailsSideEffects } from "./ProductDetailsSideEffects";

/** A product on a page of its own. */
export const ProductDetailsScreen = () => (
  <ProductDetailsProvider>
    <ProductDetailsPage />
  </ProductDetailsProvider>
);

function ProductDetailsPage() {
  const { interactive, storefrontProductError } = useProductDetails();
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive,
    error: storefrontProductError,
    variant: "reactive_screen",
  });
  return (
    <ProductDetailsCheckoutProvider>
      <ProductDetailsARSpinner />
      <ProductDetailsSideEffects />
      <BaseLayout
        screenName={PageType.Product}
        renderAfterInteraction={false}
        performanceMeasurePropsSignal={measured}
      >
        <ProductDetailsHeader />
        <Contents />
      </BaseLayout>
    </ProductDetailsCheckoutProvider>
  );
}

/** A product that nothing is known of can't be shown; any other stays, whatever a later request does. */
function Contents() {
  const { product, partialProduct, storefrontProductError, actions } = useProductDetails();
  const scrollY = useSharedValue(0);
  if (storefrontProductError.value && !product.value && !partialProduct.value) {
    return <QueryErrorView refetch={actions.refetchStorefrontProduct} />;
  }
  return <ProductDetailsFeed scrollY={scrollY} headerComponent={<Sections scrollY={scrollY} />} />;
}

/** Each decides for itself whether it shows. */
function Sections({ scrollY }: { scrollY: SharedValue<number> }) {
  const { dropMediaShrinkValue } = useDropMediaShrinkSharedValue();
  return (
    <>
      <ProductDetailsMediaCarousel dropMediaShrinkValue={dropMediaShrinkValue} scrollY={scrollY} />
      <ProductDetailsTitle />
      <ProductDetailsDropSection dropMediaShrinkValue={dropMediaShrinkValue} />
      <ProductDetailsDiscounts />
      <ProductDetailsShipping />
      <ProductDetailsIncludedInBundleSection />
      <ProductDetailsVariantPicker />
      <ProductDetailsQuantityPicker />
      <ProductDetailsLimitedQuantityInfo />
      <ProductDetailsPromotionInlineBanner />
      <ProductDetailsPurchaseType />
      <ProductDetailsViewOrdersButton />
      <ProductDetailsMinisActionButtonEntrypoint />
      <ProductDetailsExtensionTargetBox extensionTarget="tovo.product.variants.render-before" />
      <ProductDetailsDescription />
      <ProductDetailsExtensionTargetBox extensionTarget="tovo.product.policies.render-after" />
      <ProductDetailsReviews />
      <ProductDetailsExtensionTargetBox extensionTarget="tovo.product.block.render" />
      <SimilarProducts />
      <ProductDetailsMinisCollectionEntrypoints />
      <ProductDetailsMinisCardEntrypoints />
      <ProductDetailsBundleTogetherSection />
      <ProductDetailsRezeSummaryCard />
      <RecommendationsTrigger />
    </>
  );
}

/** The recommendations are asked for when the user comes near them, also where no picture has scrolled away. */
function RecommendationsTrigger() {
  const { feedDeferred } = useProductDetails();
  return (
    <Visible
      visibleThreshold={0}
      onVisible={(isVisible) => {
        if (isVisible) feedDeferred.value = false;
      }}
    >
      <Box height={1} />
    </Visible>
  );
}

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
