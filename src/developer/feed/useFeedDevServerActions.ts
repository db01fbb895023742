/*
 * Sends three mutations and gives them a common ending: a toast, an event on the bus, then the end
 * of the loading state. Each has its own `useAction`, so their loading flags don't affect each
 * other. The event is sent before a handler's promise resolves, which the hidden content screen
 * relies on when it waits for its renewal.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { useToast } from "@/shared/components/toast/useToast";
import {
  RecentlyViewedProductsClearDocument,
  ShoppingFeedCacheClearDocument,
  UserHiddenContentUnhideDocument,
} from "./hiddenContent.generated";

interface HiddenContent {
  productIds?: string[];
  rezeIds?: string[];
  miniIds?: string[];
}

interface Answer {
  data?: { outcome: { userErrors: readonly unknown[] } | null };
}

/** What staff can change of their own feeds on the server. Each attempt tells its outcome and never rejects. */
export function useFeedDevServerActions() {
  const client = useApolloClient();
  const clearFeed = useAction("Shopping feed cache has been cleared", "Error clearing shopping feed cache");
  const clearViews = useAction(
    "Recently viewed products have been cleared",
    "Error clearing recently viewed products",
  );
  const unhide = useAction("Unhidden successfully", "Error unhiding");

  const { send } = useActions(() => ({
    handleClearShoppingFeedCache: () =>
      clearFeed.run(() => client.mutate({ mutation: ShoppingFeedCacheClearDocument })),
    handleClearRecentlyViewedProducts: () =>
      clearViews.run(() => client.mutate({ mutation: RecentlyViewedProductsClearDocument })),
    // Kinds that are not given go out as empty lists: `{ rezeIds: ["Anvil"] }` is sent with
    // `productIds` and `miniIds` as `[]`.
    handleUnhideUserHiddenContent: ({ productIds = [], rezeIds = [], miniIds = [] }: HiddenContent) =>
      unhide.run(() =>
        client.mutate({
          mutation: UserHiddenContentUnhideDocument,
          variables: { productIds, rezeIds, miniIds },
        }),
      ),
  }));
  return {
    ...send,
    isClearShoppingFeedCacheLoading: clearFeed.isLoading,
    isClearRecentlyViewedProductsLoading: clearViews.isLoading,
    isUnhideUserHiddenContentLoading: unhide.isLoading,
  };
}

function useAction(successText: string, failureText: string) {
  const { showInfo, showError } = useToast();
  const [isLoading, setIsLoading] = useState(false);
  const run = async (request: () => Promise<Answer>) => {
    setIsLoading(true);
    // Done means that an outcome came and lists no user errors. Without data or with a null
    // outcome the comparison is `undefined === 0`, so that counts as failed, like a rejected
    // request.
    const isDone = await request().then(
      ({ data }) => data?.outcome?.userErrors.length === 0,
      // The client has reported the failure.
      () => false,
    );
    if (isDone) showInfo(successText);
    else showError(failureText);
    // Sent after a failure too, so a listener must not take it for success, only as a reason to
    // look at the server's state again.
    produceEventBusEvent("feed_dev_server_action");
    setIsLoading(false);
  };
  return { run, isLoading };
}
