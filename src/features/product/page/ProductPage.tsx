import type { ReactNode } from "react";
import { type SharedValue, useSharedValue } from "react-native-reanimated";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { GoneView } from "@/features/feed/screens/GoneView";
import { ProductDetailsBundleTogetherSection } from "@/features/product/bundles/ProductDetailsBundleTogetherSection";
import { ProductDetailsIncludedInBundleSection } from "@/features/product/bundles/ProductDetailsIncludedInBundleSection";
import { ProductDetailsCheckoutProvider } from "@/features/product/buying/ProductDetailsCheckoutProvider";
import { ProductDetailsLimitedQuantityInfo } from "@/features/product/buying/ProductDetailsLimitedQuantityInfo";
import { ProductDetailsPromotionInlineBanner } from "@/features/product/buying/ProductDetailsPromotionInlineBanner";
import { ProductDetailsQuantityPicker } from "@/features/product/buying/ProductDetailsQuantityPicker";
import { ProductDetailsViewOrdersButton } from "@/features/product/buying/ProductDetailsViewOrdersButton";
import { useDropMediaShrinkSharedValue, useProductDetails } from "@/features/product/context";
import { noVariants } from "@/features/product/data/useProductQuery";
import { ProductDetailsDescription } from "@/features/product/description/ProductDetailsDescription";
import { ProductDetailsDiscounts } from "@/features/product/discounts/ProductDetailsDiscounts";
import { ProductDetailsDropSection } from "@/features/product/drops/ProductDetailsDropSection";
import { ProductDetailsMediaCarousel } from "@/features/product/media/ProductDetailsMediaCarousel";
import { Visible } from "@/features/product/media/Visible";
import { BelowMinisExtensions } from "@/features/product/minis/BelowMinisExtensions";
import { ProductDetailsExtensionTargetBox } from "@/features/product/minis/ProductDetailsExtensionTargetBox";
import { ProductDetailsMinisActionButtonEntrypoint } from "@/features/product/minis/ProductDetailsMinisActionButtonEntrypoint";
import { ProductDetailsMinisCardEntrypoints } from "@/features/product/minis/ProductDetailsMinisCardEntrypoints";
import { ProductDetailsMinisCollectionEntrypoints } from "@/features/product/minis/ProductDetailsMinisCollectionEntrypoints";
import { ProductDetailsMinisProvider } from "@/features/product/minis/ProductDetailsMinisProvider";
import { ProductDetailsVariantPicker } from "@/features/product/options/ProductDetailsVariantPicker";
import { ProductDetailsFeed } from "@/features/product/recommendations/ProductDetailsFeed";
import { ProductDetailsReviews } from "@/features/product/reviews/ProductDetailsReviews";
import { ProductDetailsShipping } from "@/features/product/shipping/ProductDetailsShipping";
import { ProductDetailsRezeSummaryCard } from "@/features/product/store-summary/ProductDetailsRezeSummaryCard";
import { ProductDetailsTitle } from "@/features/product/title/ProductDetailsTitle";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { ProductDetailsARSpinner } from "./ProductDetailsARSpinner";
import { ProductDetailsHeader } from "./ProductDetailsHeader";
import { ProductDetailsSideEffects } from "./ProductDetailsSideEffects";

interface Props {
  screenName: PageType;
  /** Where the product is bought. */
  purchase: ReactNode;
  /** Leads to products like this one. */
  similarProducts?: ReactNode;
}

/** The sections of a product's page, in their order. They read the product from the provider around the page. */
export function ProductPage({ screenName, ...sections }: Props) {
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
        screenName={screenName}
        renderAfterInteraction={false}
        performanceMeasurePropsSignal={measured}
      >
        <ProductDetailsHeader />
        <ProductDetailsMinisProvider>
          <Contents {...sections} />
        </ProductDetailsMinisProvider>
      </BaseLayout>
    </ProductDetailsCheckoutProvider>
  );
}

type SectionsProps = Omit<Props, "screenName">;

/** A product that nothing is known of can't be shown; any other stays, whatever a later request does. */
function Contents(sections: SectionsProps) {
  const { product, partialProduct, storefrontProductError } = useProductDetails();
  const scrollY = useSharedValue(0);
  if (storefrontProductError.value && !product.value && !partialProduct.value) {
    return (
      <Box flex={1} justifyContent="center">
        <LoadingError />
      </Box>
    );
  }
  return (
    <ProductDetailsFeed scrollY={scrollY} headerComponent={<Sections scrollY={scrollY} {...sections} />} />
  );
}

/** Each decides for itself whether it shows. */
function Sections({ purchase, similarProducts, scrollY }: SectionsProps & { scrollY: SharedValue<number> }) {
  const { dropMediaShrinkValue } = useDropMediaShrinkSharedValue();
  return (
    <>
      <ProductDetailsMediaCarousel dropMediaShrinkValue={dropMediaShrinkValue} scrollY={scrollY} />
      <ProductDetailsTitle />
      <UnlessFailed>
        <ProductDetailsDropSection dropMediaShrinkValue={dropMediaShrinkValue} />
        <ProductDetailsDiscounts />
        <ProductDetailsShipping />
        <ProductDetailsIncludedInBundleSection />
        <ProductDetailsVariantPicker />
        <ProductDetailsQuantityPicker />
        <ProductDetailsLimitedQuantityInfo />
        <ProductDetailsPromotionInlineBanner />
        {purchase}
        <ProductDetailsViewOrdersButton />
        <ProductDetailsMinisActionButtonEntrypoint />
        <BelowMinisExtensions>
          <ProductDetailsExtensionTargetBox extensionTarget="tovo.product.variants.render-before" />
          <ProductDetailsDescription />
          <ProductDetailsExtensionTargetBox extensionTarget="tovo.product.policies.render-after" />
          <ProductDetailsReviews />
          <ProductDetailsExtensionTargetBox extensionTarget="tovo.product.block.render" />
          {similarProducts}
          <ProductDetailsMinisCollectionEntrypoints />
          <ProductDetailsMinisCardEntrypoints />
          <ProductDetailsBundleTogetherSection />
          <ProductDetailsRezeSummaryCard />
        </BelowMinisExtensions>
      </UnlessFailed>
      <RecommendationsTrigger />
    </>
  );
}

/** Of a product that didn't load there is only what a card knew of it. */
function UnlessFailed({ children }: { children: ReactNode }) {
  const { product, storefrontProductError } = useProductDetails();
  if (product.value || !storefrontProductError.value) return children;
  return (
    <Box paddingVertical="space-32">
      <LoadingError />
    </Box>
  );
}

function LoadingError() {
  const { storefrontProductError, actions } = useProductDetails();
  return storefrontProductError.value === noVariants ? (
    <GoneView title={t("Products.Gone.Title")} description={t("Products.Gone.Description")} />
  ) : (
    <QueryErrorView refetch={actions.refetchStorefrontProduct} />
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
