/*
 * Builds sample products, reviews and ratings when the module loads and draws the product page's
 * own views with them. Those views take their data from ProductDetailsContext, so SamplePage
 * stands in for the real page: it wraps a product in a signal, lets useVariantChoice work on it,
 * and provides the combined result to its children. The review views further down get plain props
 * and need no such provider.
 */
import { computed, signal } from "@preact/signals-react";
import type { ReactNode } from "react";
import { useSharedValue } from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";
import { createMediaVideo, createProductMedia } from "@/developer/samples/productMedia";
import { createStorefrontProduct } from "@/developer/samples/products";
import { createVariantsAndOptions } from "@/developer/samples/productVariants";
import {
  createProductReviewsSummary,
  createProductReviewsSummaryWithOnlyRatings,
  generateMerchantReview,
} from "@/developer/samples/reviews";
import { type LoadedProduct, ProductDetailsContext, useProductDetails } from "@/features/product/context";
import { useVariantChoice } from "@/features/product/data/useVariantChoice";
import { ProductDetailsMediaCarousel } from "@/features/product/media/ProductDetailsMediaCarousel";
import { computeMedia, deriveMaxAspectRatioFromMedia } from "@/features/product/media/pageMedia";
import { ProductDetailsVariantPicker } from "@/features/product/options/ProductDetailsVariantPicker";
import { RatingAggregates } from "@/features/product/reviews/RatingAggregates";
import { ReviewItem } from "@/features/reviews/item/ReviewItem";
import { ReviewsCarousel } from "@/features/reviews/item/ReviewsCarousel";
import type { ReviewFragment } from "@/features/reviews/item/review.generated";
import { RatingSummary } from "@/features/reviews/RatingSummary";
import { Box } from "@/shared/components/box/Box";
import { VStack } from "@/shared/components/layout/Stack";
import { ScreenWidthContainer } from "@/shared/components/small-views/ScreenWidthContainer";
import { Text } from "@/shared/components/text/Text";

/** Samples have what these views read, not all that the page's query asks for. */
const loaded = (product: object) => product as LoadedProduct;

/**
 * One media connection is shared by the sample products. It mixes the created product media with a
 * video, which comes last.
 */
const media = {
  __typename: "StorefrontMediaContentConnection" as const,
  nodes: [...createProductMedia(), createMediaVideo()],
};
/**
 * Gives three products, with one, two and three option types, so the variant picker is seen at
 * three depths. The first also shows the carousel and lends its name and analytics to the review
 * views.
 */
const products = [1, 2, 3].map((numOptionTypes) =>
  loaded(createStorefrontProduct({ media }, createVariantsAndOptions({ numOptionTypes }))),
);
/**
 * The second summary has ratings alone. The carousel of reviews is left out where sampleReviews is
 * empty, and totalReviews is the React key, so two summaries need different totals.
 */
const summaries = [createProductReviewsSummary({}), createProductReviewsSummaryWithOnlyRatings()];
const analytics = products[0]?.reviewAnalytics;

/** The parts of a product's page, drawn from samples. */
export const ProductGallery = () => (
  <VStack gap="space-32" paddingVertical="space-24">
    {products.map((product, index) => (
      <SamplePage key={product.id} product={product}>
        {index === 0 && <Media />}
        <ProductDetailsVariantPicker />
      </SamplePage>
    ))}
    <VStack gap="space-24" paddingHorizontal="screen-margin">
      {summaries.map(({ rating, totalRatings, totalReviews, sampleReviews }) => (
        <VStack key={totalReviews} gap="space-16">
          <RatingSummary averageRating={rating} totalRatings={totalRatings} totalReviews={totalReviews} />
          {sampleReviews.length > 0 && (
            <ScreenWidthContainer>
              <ReviewsCarousel reviews={sampleReviews as ReviewFragment[]} onItemPress={() => undefined} />
            </ScreenWidthContainer>
          )}
        </VStack>
      ))}
      <RatingAggregates totals={analytics?.totals} totalRatings={analytics?.totalRatings} />
      <ReviewItem
        review={generateMerchantReview() as ReviewFragment}
        rezeName={products[0]?.reze?.name}
        onProductPress={() => undefined}
      />
    </VStack>
  </VStack>
);

/**
 * The carousel expects animated values for shrinking and scrolling. Nothing here writes to them,
 * so one value that stays at 0 can serve as both.
 */
function Media() {
  const still = useSharedValue(0);
  return <ProductDetailsMediaCarousel dropMediaShrinkValue={still} scrollY={still} />;
}

/** The state of a product's page, where all variants are known from the start. */
function SamplePage({ product, children }: { product: LoadedProduct; children: ReactNode }) {
  // Read from the context above this component, not from the provider rendered below. It supplies
  // the fields that the sample does not set itself.
  const nothingLoaded = useProductDetails();
  const shown = useConst(() => signal(product));
  // Takes the product as a signal, and returns signals for the variants and the selected one,
  // along with the actions that change them.
  const choice = useVariantChoice({ product: shown, productId: product.id, imageWidth: 0 });
  const page = useConst(() => {
    // Reading the two choice signals inside computed makes the media follow the selection: picking
    // another variant brings in its image without building the page object again. Missing media
    // counts as an empty list, and no selected variant as a null image.
    const media = computed(() =>
      computeMedia(
        product.media?.nodes ?? [],
        choice.variants.value,
        choice.selectedVariant.value?.variantImage ?? null,
      ),
    );
    // Later entries win: the choice replaces the fields it shares with the context's value, and
    // the product and media set here replace both. The actions are merged by hand, since spreading
    // choice alone would put its actions object in place of the other and drop the actions found
    // just in the context.
    return {
      ...nothingLoaded,
      ...choice,
      product: shown,
      media,
      maxImageAspectRatio: computed(() => deriveMaxAspectRatioFromMedia(media.value)),
      showVariantPicker: signal(true),
      actions: { ...nothingLoaded.actions, ...choice.actions },
    };
  });
  return (
    <ProductDetailsContext value={page}>
      <Box gap="space-16">
        <Text variant="bodyTitleLarge" paddingHorizontal="screen-margin">
          {product.title}
        </Text>
        {children}
      </Box>
    </ProductDetailsContext>
  );
}
