import type { SelectedOptionInput } from "@app/schema";
import { useState } from "react";
import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import type { VariantFilter } from "@/features/reviews/filters/reviewsFilters";
import { ReviewsFilterBar, useReviewsFilters } from "@/features/reviews/filters/useReviewsFilters";
import { useTrackFiltersAndSorting } from "@/features/reviews/filters/useTrackFiltersAndSorting";
import { RatingSummary } from "@/features/reviews/RatingSummary";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useQuery } from "@/network/hooks/useQuery";
import { VStack } from "@/shared/components/layout/Stack";
import { SearchInput } from "@/shared/components/search-input/SearchInput";
import { ListedReview } from "./ListedReview";
import { productReviewsVariables } from "./productReviewsQuery";
import { ReviewListEmpty } from "./ReviewListEmpty";
import { ReviewListPlaceholder } from "./ReviewListPlaceholder";
import { ProductReviewsDocument } from "./reviewLists.generated";
import { reviewsTitle } from "./reviewsTitle";

export interface ProductReviewsParams {
  productId: string;
  rezeName?: string;
  websiteUrl?: string;
  /** Of the variant that the user came from. */
  selectedOptions?: SelectedOptionInput[];
  /** When the product has a single option with several values. */
  variantFilter?: VariantFilter;
}

/** Everything that is said of a product, searched and sorted. */
export function ProductReviewsScreen({ route: { params } }: { route: { params: ProductReviewsParams } }) {
  const { productId, rezeName, websiteUrl, selectedOptions, variantFilter } = params;
  const [searchQuery, setSearchQuery] = useState("");
  const filters = useReviewsFilters(undefined, variantFilter);
  const variables = productReviewsVariables({
    productId,
    filters: filters.filters,
    searchQuery,
    selectedOptions,
    variantFilter,
  });
  const { data, previousData, error, networkStatus, refetch, observable } = useQuery(ProductReviewsDocument, {
    variables,
    fetchPolicy: "cache-and-network",
  });
  const reviews = data?.storefrontProduct?.reviews;
  const analytics = (data ?? previousData)?.storefrontProduct?.reviewAnalytics;
  const filterQueryId = useTrackFiltersAndSorting({
    ...filters,
    searchQuery,
    networkStatus,
    result: reviews,
  });
  const loadMore = () =>
    fetchNextPage(observable, "storefrontProduct.reviews", (after) => ({ after }), {
      shown: () => observable.variables,
      onError: showQueryError,
    });
  const entity =
    typeof analytics?.totalReviews === "number"
      ? {
          entityType: EntityType.Product,
          entityId: productId,
          averageRating: analytics.averageRating ?? undefined,
        }
      : undefined;
  return (
    <PagedListScreen
      screenName={PageType.Product}
      headerOptions={{ title: reviewsTitle(reviews?.totalCount) }}
      data={reviews?.nodes ?? []}
      keyExtractor={({ id }) => id}
      estimatedItemSize={220}
      renderItem={({ item, index }) => (
        <ListedReview
          review={item}
          productId={productId}
          index={index}
          filterQueryId={filterQueryId}
          rezeName={rezeName}
          websiteUrl={websiteUrl}
          entity={entity}
          searchTerm={searchQuery}
        />
      )}
      ListHeaderComponent={
        <VStack gap="space-12" paddingHorizontal="screen-margin">
          {!!analytics?.averageRating && (
            <RatingSummary
              averageRating={analytics.averageRating}
              totalRatings={analytics.totalRatings ?? 0}
              totalReviews={analytics.totalReviews ?? 0}
            />
          )}
          <SearchInput
            placeholder={t("Reviews.DisplayPage.SearchPlaceholder")}
            returnKeyType="search"
            // An emptied field leaves nothing that could narrow the list unseen.
            onChangeText={(text) => text === "" && setSearchQuery("")}
            onSubmitEditing={({ nativeEvent }) => setSearchQuery(nativeEvent.text.trim())}
          />
          <ReviewsFilterBar {...filters} />
        </VStack>
      }
      loading={!data && !previousData && !error}
      LoadingComponent={ReviewListPlaceholder}
      ListEmptyComponent={<ReviewListEmpty hasFailed={!!error} isLoaded={!!reviews} refetch={refetch} />}
      hasNextPage={reviews?.pageInfo.hasNextPage}
      onEndReached={loadMore}
      onEndReachedThreshold={0.3}
    />
  );
}
