import { useApolloClient } from "@apollo/client/react";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { isOSPType, isUnverifiedType, primaryAccountIn } from "@/network/session/accounts";
import { UserWithLastOrderDocument, type UserWithLastOrderQuery } from "./userWithLastOrder.generated";

const MOST_TRIES = 3;
const BETWEEN_TRIES = 250;

function summaryOf({ currentUser, filteredOrders, filteredTrackers }: UserWithLastOrderQuery) {
  if (!currentUser) return null;
  const [order] = filteredOrders?.nodes ?? [];
  const [tracker] = filteredTrackers?.nodes ?? [];
  const tracked = tracker?.order;
  const account = primaryAccountIn(currentUser.accounts);
  return {
    email: currentUser.userStatus?.email ?? undefined,
    rezeName: order?.reze?.name ?? tracked?.reze?.name ?? undefined,
    imageUrl: imageOf(order) ?? imageOf(tracked),
    firstName: order?.billingAddress?.firstName ?? tracked?.billingAddress?.firstName ?? undefined,
    lastName: order?.billingAddress?.lastName ?? tracked?.billingAddress?.lastName ?? undefined,
    isPrimaryAccountUnverified: account !== undefined && (isUnverifiedType(account) || isOSPType(account)),
    isOrderFound: Boolean(order ?? tracker),
  };
}

type LastOrder = NonNullable<UserWithLastOrderQuery["filteredOrders"]>["nodes"][number];
const imageOf = (order: LastOrder | null | undefined) => order?.lineItems?.nodes[0]?.image?.url ?? undefined;

/**
 * Gives the function that asks what the user has bought last, and who they are by that; null when nobody knows.
 * Polling waits a moment for the address of a buyer whose order has just come in.
 */
export function useLastOrder(shouldPoll = false) {
  const client = useApolloClient();
  const { send } = useActions(() => ({
    async getLastOrder() {
      try {
        for (let tries = 1; ; tries++) {
          const { data } = await client.query({
            query: UserWithLastOrderDocument,
            fetchPolicy: "no-cache",
          });
          const isKnown = data?.currentUser?.userStatus?.email;
          if (isKnown || !shouldPoll || tries === MOST_TRIES) return data ? summaryOf(data) : null;
          await sleep(BETWEEN_TRIES);
        }
      } catch {
        // The onboarding goes on without it.
        return null;
      }
    },
  }));
  return send;
}
