import { ProductReviewsSortBy } from "@app/schema";
import { useEffect, useRef } from "react";
import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import { filtersStateToQueryArgs } from "@/features/reviews/filters/reviewsFilters";
import { ReviewsFilterBar, useReviewsFilters } from "@/features/reviews/filters/useReviewsFilters";
import { useTrackFiltersAndSorting } from "@/features/reviews/filters/useTrackFiltersAndSorting";
import type { ReviewFragment } from "@/features/reviews/item/review.generated";
import { RatingSummary } from "@/features/reviews/RatingSummary";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuery } from "@/network/hooks/useQuery";
import { log } from "@/observability/metrics";
import { useAlert } from "@/shared/components/alert/useAlert";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useNavigateToProductPage } from "@/shop/product/useNavigateToProductPage";
import { MAX_STARS, normalizeRating } from "@/shop/reviews/rating";
import { ListedReview } from "./ListedReview";
import { PAGE_SIZE } from "./productReviewsQuery";
import { ReviewListEmpty } from "./ReviewListEmpty";
import { ReviewListPlaceholder } from "./ReviewListPlaceholder";
import { AllMerchantReviewsDocument, ReviewWithReplyDocument } from "./reviewLists.generated";
import { reviewsTitle } from "./reviewsTitle";

interface Props {
  route: {
    params: {
      rezeId: string;
      /** One that the store has answered: it stands above the others. */
      reviewId?: string;
    };
  };
}

const newest = { sortBy: ProductReviewsSortBy.DATE_DESC };

/** What is said of all the products of a store. */
export function AllMerchantReviewsScreen({ route: { params } }: Props) {
  const { rezeId, reviewId } = params;
  const filters = useReviewsFilters(newest);
  const variables = { rezeId, first: PAGE_SIZE, ...filtersStateToQueryArgs(filters.filters) };
  const { data, previousData, error, networkStatus, refetch, observable } = useQuery(
    AllMerchantReviewsDocument,
    { variables, fetchPolicy: "cache-and-network" },
  );
  const reviews = data?.reze?.productReviews;
  const reze = (data ?? previousData)?.reze;
  const { pinned, isPinnedLoading } = useReviewWithReply({ rezeId, reviewId });
  const openProduct = useOpenReviewedProduct(rezeId, reze?.nativeProductPagesEnabled);
  const filterQueryId = useTrackFiltersAndSorting({ ...filters, networkStatus, result: reviews });
  const loadMore = () =>
    fetchNextPage(observable, "reze.productReviews", (after) => ({ after }), {
      shown: () => observable.variables,
      onError: showQueryError,
    });
  const { averageRating, totalProductRatings, totalProductReviews } = reze?.productReviewAnalytics ?? {};
  const entity = {
    entityType: EntityType.Broker,
    entityId: rezeId,
    averageRating: averageRating ?? undefined,
  };
  const drawReview = (review: ReviewFragment, index: number, isPinned = false) => (
    <ListedReview
      review={review}
      productId={review.discoveryProduct?.id}
      index={index}
      filterQueryId={filterQueryId}
      isPinned={isPinned}
      rezeName={reze?.name}
      websiteUrl={reze?.websiteUrl}
      entity={entity}
      onProductPress={() => openProduct(review)}
    />
  );
  return (
    <PagedListScreen
      screenName={PageType.AllMerchantReviewsDisplay}
      headerOptions={{ title: reviewsTitle(reviews?.totalCount) }}
      data={reviews?.nodes ?? []}
      keyExtractor={({ id }) => id}
      estimatedItemSize={340}
      renderItem={({ item, index }) => drawReview(item, index)}
      ListHeaderComponent={
        <>
          <VStack gap="space-12" paddingHorizontal="screen-margin">
            {!!reze?.name && !!averageRating && (
              <RatingSummary
                averageRating={averageRating}
                totalRatings={totalProductRatings ?? 0}
                totalReviews={totalProductReviews ?? 0}
                accessibilityLabel={t("Reviews.DisplayRating.AvgRatingMerchantProducts", {
                  rezeName: reze.name,
                  stars: normalizeRating(averageRating, currentLanguageTag),
                  total: MAX_STARS,
                })}
              />
            )}
            <LearnMoreReviewsDisplay />
            <ReviewsFilterBar {...filters} />
          </VStack>
          {pinned && drawReview(pinned, 0, true)}
        </>
      }
      loading={isPinnedLoading || (!data && !previousData && !error)}
      LoadingComponent={ReviewListPlaceholder}
      ListEmptyComponent={<ReviewListEmpty hasFailed={!!error} isLoaded={!!reviews} refetch={refetch} />}
      hasNextPage={reviews?.pageInfo.hasNextPage}
      onEndReached={loadMore}
      onEndReachedThreshold={0.3}
    />
  );
}

/** A review that the store has answered. The user hears when it or the answer is gone, once. */
function useReviewWithReply({ rezeId, reviewId }: { rezeId: string; reviewId: string | undefined }) {
  const { showAlert } = useAlert();
  const { data, loading } = useQuery(ReviewWithReplyDocument, {
    variables: { rezeId, reviewId: reviewId ?? "" },
    skip: !reviewId,
    fetchPolicy: "network-only",
  });
  const told = useRef<string>(undefined);
  const review = data?.reze?.productReview;
  const hasReply = !!review?.publishedVersion?.merchantReply;
  const missing = data && !loading && !hasReply ? (review ? "reviewEdited" : "reviewDeleted") : undefined;
  useEffect(() => {
    if (!missing || told.current === reviewId) return;
    told.current = reviewId;
    const textOf = (part: string) => t(`Reviews.DisplayPage.merchantReplyAlert.${missing}${part}`);
    showAlert({ title: textOf("Title"), message: textOf("Body"), cancelText: textOf("Button") });
  }, [missing, reviewId, showAlert]);
  return { pinned: hasReply ? review : undefined, isPinnedLoading: loading && !data };
}

function useOpenReviewedProduct(rezeId: string, nativePages: boolean | null | undefined) {
  const { navigateToProductPage } = useNavigateToProductPage();
  const { showAlert } = useAlert();
  return ({ discoveryProduct: product }: ReviewFragment) => {
    if (product?.url) {
      navigateToProductPage({
        webUrl: product.url,
        brokerId: rezeId,
        productId: product.id,
        productTitle: product.title ?? undefined,
        referralPageType: PageType.AllMerchantReviewsDisplay,
        rezeHasNativePagesEnabled: nativePages,
        isProductDiscoveryEligible: true,
      });
      return;
    }
    log("reviews_display_product_not_discoverable", {
      brokerId: rezeId,
      productId: product?.id,
      rezeHasNativePagesEnabled: nativePages,
    });
    showAlert({
      title: t("Reviews.DisplayPage.alertProductNotAvailableTitle"),
      message: t("Reviews.DisplayPage.alertProductNotAvailableMessage"),
      cancelText: t("Reviews.DisplayPage.alertProductNotAvailableButton"),
    });
  };
}

/** Where the reviews come from. */
function LearnMoreReviewsDisplay() {
  const showSheet = useSheet();
  const label = t("Reviews.DisplayPage.LearnMore.Label");
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() =>
        showSheet(
          () => (
            <VStack gap="space-8" padding="screen-margin">
              <Text variant="bodyTitleLarge">{t("Reviews.DisplayPage.LearnMore.Subtitle")}</Text>
              <Text variant="bodySmall">{t("Reviews.DisplayPage.LearnMore.Content")}</Text>
            </VStack>
          ),
          { header: { title: t("Reviews.DisplayPage.LearnMore.Title") } },
        )
      }
    >
      <HStack alignItems="center" gap="space-4">
        <Icon name="about" size="m" color="text-tertiary" />
        <Text variant="bodyTitleSmall" color="text-placeholder">
          {label}
        </Text>
      </HStack>
    </Touchable>
  );
}
