import type { ObservableQuery } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { DeliveryState } from "@app/schema";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { makeChange } from "@/network/changes/makeChange";
import { DeliveryMarksDocument } from "@/shop/orders/deliveryMarking.generated";
import { DeliveryArchivedStateUpdateDocument } from "./swipe.generated";

interface Update {
  id: string;
  archived: boolean;
  onComplete?: () => void;
}

/** Archives a delivery or takes it out again. Answers whether the server did, and never fails. */
export function useDeliveryArchivedStateUpdate() {
  const client = useApolloClient();
  const page = useCurrentPageData();

  const refetchLists = (archived: boolean) => {
    const isOnTrackingTab = page.getPageType() === PageType.TrackingTab;
    client.refetchQueries({
      include: "active",
      onQueryUpdated: (query) => showsArchivedState(query, { archived, isOnTrackingTab }),
    });
  };

  return async ({ id, archived, onComplete }: Update) => {
    const delivery = await makeChange(client, {
      async send(): Promise<{ state: DeliveryState | null } | null | undefined> {
        const { data } = await client.mutate({
          mutation: DeliveryArchivedStateUpdateDocument,
          variables: { input: { deliveryId: id, archived } },
        });
        return data?.deliveryArchivedStateUpdate?.delivery;
      },
      question: { query: DeliveryMarksDocument, variables: { deliveryId: id } },
      find: ({ delivery: found }) =>
        found && (found.state === DeliveryState.ARCHIVED) === archived ? found : undefined,
      onLate: () => refetchLists(archived),
    }).catch(() => undefined);
    if (!delivery) return false;

    onComplete?.();
    refetchLists(archived);
    return true;
  };
}

/** The cache alone moves no delivery from one list to another. */
function showsArchivedState(
  { queryName, variables }: ObservableQuery,
  { archived, isOnTrackingTab }: { archived: boolean; isOnTrackingTab: boolean },
) {
  switch (queryName) {
    case "OrderHistory":
      return true;
    case "DeliveriesOrdersListFiltered":
      return !archived && variables.archived === false;
    case "FeedQuery":
      // On its own page the delivery's section leaves the feed by itself.
      return !isOnTrackingTab && variables.id === "tracking_tab";
    default:
      return false;
  }
}
