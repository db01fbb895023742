import { useMemo } from "react";
import { numberFormat } from "@/core/format/numberFormat";
import { locale } from "@/platform/device";
import { formatCount } from "./money";

interface ReviewSummary {
  reviewsCount?: number | null;
  reviewsAverageRating?: number | null;
}

const oneDecimal = { minimumFractionDigits: 1, maximumFractionDigits: 1 };

/** A store's rating in words, such as "4.5 (1,234)". */
export function useStoreReviews(reze: ReviewSummary | null | undefined) {
  const { reviewsCount, reviewsAverageRating } = reze ?? {};
  return useMemo(() => {
    if (!reviewsCount || !reviewsAverageRating) return "No reviews";
    const average = numberFormat(oneDecimal, locale.languageTag).format(reviewsAverageRating);
    return `${average} (${formatCount(reviewsCount)})`;
  }, [reviewsCount, reviewsAverageRating]);
}
