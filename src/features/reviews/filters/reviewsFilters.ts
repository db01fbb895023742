import { type ProductReviewsFilter, ProductReviewsSortBy } from "@app/schema";
import { isEqual } from "es-toolkit/predicate/isEqual";
import { t } from "@/core/i18n/translator";
import type { IconName } from "@/shared/components/icons/types";

/** What a list of reviews is narrowed to. */
export interface ReviewsFilters {
  sortBy?: ProductReviewsSortBy;
  rating?: readonly number[];
  variant?: readonly string[];
}
export type FilterKey = keyof ReviewsFilters;

/** A product's only option, when its values tell reviews apart. */
export interface VariantFilter {
  name: string;
  values: readonly string[];
  /** The addresses of their pictures, for those that have one. */
  images?: Readonly<Record<string, string>>;
}

export interface FilterOption {
  label: string;
  value: string | number;
  icon?: IconName;
  imageUrl?: string;
}

const { RECOMMENDED, DATE_DESC, DATE_ASC, RATING_ASC, RATING_DESC } = ProductReviewsSortBy;
const sortOrders = [
  ["recommended", RECOMMENDED],
  ["newest", DATE_DESC],
  ["oldest", DATE_ASC],
  ["ratingLowestToHighest", RATING_ASC],
  ["ratingHighestToLowest", RATING_DESC],
] as const;

export const DEFAULT_SORT_BY_FILTER = RECOMMENDED;

export const ratingOptions: readonly FilterOption[] = [5, 4, 3, 2, 1].map((value) => ({
  value,
  label: String(value),
  icon: "star-filled",
}));

/** What can be chosen under each filter, in order. */
export const getDefaultReviewFilterOptions = (
  variant?: VariantFilter,
): Readonly<Partial<Record<FilterKey, readonly FilterOption[]>>> => ({
  rating: ratingOptions,
  sortBy: sortOrders.map(([name, value]) => ({
    label: t(`Reviews.DisplayPage.Filters.SortBy.Options.${name}`),
    value,
  })),
  ...(variant && {
    variant: variant.values.map((value) => ({ imageUrl: variant.images?.[value], label: value, value })),
  }),
});

/** The chosen values as texts, as the options have them. */
export const chosenOf = (filters: ReviewsFilters, key: FilterKey): readonly string[] =>
  [filters[key] ?? []].flat().map(String);

export function withChosen(filters: ReviewsFilters, key: FilterKey, value: string): ReviewsFilters {
  if (key === "sortBy") return { ...filters, sortBy: value as ProductReviewsSortBy };
  const chosen = chosenOf(filters, key);
  const next = chosen.includes(value) ? chosen.filter((each) => each !== value) : [...chosen, value];
  // Nothing chosen means any: an empty list would match no review.
  const { [key]: _, ...others } = filters;
  if (!next.length) return others;
  return { ...others, [key]: key === "rating" ? next.map(Number) : next };
}

export const isEqualReviewsFilter = (a: ReviewsFilters, b: ReviewsFilters) => isEqual(a, b);

/** As the queries of reviews take them. */
export function filtersStateToQueryArgs(filters: ReviewsFilters, variant?: VariantFilter) {
  const filter: ProductReviewsFilter = {
    rating: filters.rating && [...filters.rating],
    selectedOptions: variant &&
      filters.variant && [filters.variant.map((value) => ({ name: variant.name, value }))],
  };
  return { filter, sortBy: filters.sortBy ?? DATE_DESC };
}
