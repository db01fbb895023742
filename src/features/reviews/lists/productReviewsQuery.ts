import type { SelectedOptionInput } from "@app/schema";
import {
  filtersStateToQueryArgs,
  type ReviewsFilters,
  type VariantFilter,
} from "@/features/reviews/filters/reviewsFilters";

export const PAGE_SIZE = 6;

interface Wanted {
  productId: string;
  filters: ReviewsFilters;
  searchQuery?: string;
  selectedOptions?: SelectedOptionInput[];
  variantFilter?: VariantFilter;
}

/** The same for the product's page and the list that opens from it, which so begins with what is known. */
export const productReviewsVariables = ({
  productId,
  filters,
  searchQuery = "",
  selectedOptions,
  variantFilter,
}: Wanted) => ({
  productInput: { productId },
  first: PAGE_SIZE,
  searchQuery,
  ...filtersStateToQueryArgs(filters, variantFilter),
  selectedOptions,
});
