import { useApolloClient } from "@apollo/client/react";
import { UserOnboardingStepEnum } from "@app/schema";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { prefetchHomeFeed } from "@/features/feed/prefetch";
import { productListVariables } from "@/features/lists/listQueries";
import { ProductListQueryDocument } from "@/features/lists/productLists.generated";
import { usePrefetchOrders } from "@/features/orders/usePrefetchOrders";
import { usePrefetchTrackingTabFeed } from "@/features/orders/usePrefetchTrackingTabFeed";
import { prefetch } from "@/network/hooks/prefetch";
import { AccountsAvatarDocument } from "@/network/session/accountsAvatar.generated";
import { PayUserStatusDocument } from "@/shop/pay/payUserStatus.generated";

/** The page asks for itself what hasn't come by then. */
const PATIENCE = 1000;

/** Gives the function that fetches what the page shows first to which an end step leads. */
export function usePrefetchEnd() {
  const client = useApolloClient();
  const { prefetchOrders } = usePrefetchOrders();
  const { prefetchTrackingTabFeed } = usePrefetchTrackingTabFeed();

  const { send } = useActions(() => ({
    async prefetchEnd(endStep: UserOnboardingStepEnum) {
      // First: other requests may wait for the home feed's answer.
      prefetchHomeFeed(client);
      await Promise.race([Promise.all(send.fetchPage(endStep)), sleep(PATIENCE)]);
    },
    /** What the user waits for. */
    fetchPage(endStep: UserOnboardingStepEnum) {
      switch (endStep) {
        case UserOnboardingStepEnum.ACCOUNT_SCREEN:
          void prefetch(client, ProductListQueryDocument, productListVariables({}), {
            label: "ProductListQuery",
            force: true,
          });
          return [
            prefetch(client, AccountsAvatarDocument, {}, { label: "AccountsAvatarQuery" }),
            prefetch(client, PayUserStatusDocument, {}, { label: "PayUserStatusQuery" }),
          ];
        case UserOnboardingStepEnum.ORDERS_SCREEN:
          // The orders tab is a list or a feed: one of the two has nothing to do.
          return [prefetchOrders(true), prefetchTrackingTabFeed(true)];
        default:
          return [];
      }
    },
  }));
  return send.prefetchEnd;
}
