import { useActions } from "@/core/state/hooks";
import type { FiltersState } from "@/features/search/filters/filtersState";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** The filters stand beside the store's id, as links have them. */
export interface ProductListingParams extends FiltersState {
  rezeId: string;
  /** What a reset goes back to. It searches nothing by itself. */
  initialQuery?: string;
  /** The user types what to look for at once. */
  focusSearchInput?: boolean;
  /** Tells at once what cash the store gives. */
  showTovoCashStoreOfferSheet?: boolean;
}

/** Opens the products of a store that the filters leave. */
export function useNavigateToProductListing() {
  const navigation = useTovoNavigation();
  return useActions(() => ({
    navigateToProductListing: (params: ProductListingParams) =>
      navigation.push("Store.ProductListing", { pageValue: params.rezeId, ...params }),
  })).send;
}
