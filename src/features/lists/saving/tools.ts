import type { ApolloClient } from "@apollo/client";
import type { useListSnackBars } from "@/features/lists/create/useListSnackBars";
import type { useFavoritesEventReporting } from "@/features/lists/reports/useFavoritesEventReporting";
import type { useToast } from "@/shared/components/toast/useToast";
import type { FavoriteOptions } from "@/shop/lists/favorites";

/** What the operations work with. */
export interface Tools {
  client: ApolloClient;
  toast: ReturnType<typeof useToast>;
  reports: ReturnType<typeof useFavoritesEventReporting>;
  snackBars: ReturnType<typeof useListSnackBars>;
  /** The user has other lists than the favourites. */
  hasSeveralLists: boolean;
  /** The handle of the mini that is open. */
  readonly miniId?: string;
}

/** Nothing when the request failed: to the user that is the same as a refusal. */
export const dataOf = <Data>(request: Promise<{ data?: Data }>) =>
  request.then(
    ({ data }) => data,
    () => undefined,
  );

/** What is reported of a product that came into a named list, or left it. */
export function listChangeOf(options: FavoriteOptions, listId: string) {
  const { variantId, brokerId, productId, recommendationFamily, recommendedSourceProductId } = options;
  const product = { variantId, brokerId, productId };
  return { ...product, listIds: [listId], recommendationFamily, recommendedSourceProductId };
}
