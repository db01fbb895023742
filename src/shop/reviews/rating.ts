// Ratings as the user reads them.
import { numberFormat } from "@/core/format/numberFormat";
import { t } from "@/core/i18n/translator";

export const MAX_STARS = 5;
/** In points. */
export const REVIEW_STAR_DEFAULT_SIZE = 12;

/** An average rating with at most one decimal, as the language writes it. */
export const normalizeRating = (rating: number, languageTag: string) =>
  numberFormat({}, languageTag).format(Math.round(rating * 10) / 10);

const units = [
  { digits: "Billions", size: 1_000_000_000 },
  { digits: "Millions", size: 1_000_000 },
  { digits: "Thousands", size: 1000 },
] as const;

/** A count in its largest unit, cut to one decimal so that it never claims more than there are. */
export function formatTotalReviewsCount(count: number) {
  const unit = units.find(({ size }) => count >= size);
  return unit ? { count: Math.floor(count / (unit.size / 10)) / 10, digits: unit.digits } : { count };
}

export function localizeTotalReviewsCount(total: number): string {
  const { count, digits } = formatTotalReviewsCount(total);
  const number = numberFormat().format(count);
  return digits ? t(`Reviews.DisplayRating.${digits}`, { total: number }) : number;
}
