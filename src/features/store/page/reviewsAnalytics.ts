import type { StoreReviewsFragment } from "@/shop/store/stores.generated";

/** Fewer don't speak for a store. */
const ENOUGH = 3;

/** What a store tells of its reviews, and whether it is worth telling. */
export function getRezeReviewsAnalytics(analytics: Partial<StoreReviewsFragment> | null | undefined) {
  const averageRating = analytics?.averageRating ?? 0;
  const totalReviews = analytics?.totalProductReviews ?? 0;
  const totalRatings = analytics?.totalProductRatings ?? 0;
  return {
    totalReviews,
    totalRatings,
    averageRating,
    showReviewsAnalytics: averageRating > 0 && Math.max(totalReviews, totalRatings) >= ENOUGH,
    showReviewsCarousel: totalReviews > 0,
  };
}

export type RezeReviewsAnalytics = ReturnType<typeof getRezeReviewsAnalytics>;
