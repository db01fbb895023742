import type { ApolloCache, ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import type { DeliveryAddInput } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { hasErrorCode } from "@/core/lib/userErrors";
import { useActions } from "@/core/state/hooks";
import {
  DeliveriesOrdersListFilteredDocument,
  type DeliveryInListFragment,
} from "@/features/orders/data/ordersList.generated";
import { createQueryVariables } from "@/features/orders/data/useOrdersPages";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { graphQLErrorsOf } from "@/network/errors";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";
import { DeliveryAddDocument, type DeliveryAddMutation } from "./deliveryDetails.generated";

type Answer = DeliveryAddMutation["deliveryAdd"];

/** Gives what follows a package by its number and tells the user how that went. Fails when the server isn't reached. */
export function useAddDelivery(pageType: PageType, referral?: string) {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { showInfo, showError, showCta } = useToast();

  const report = (interactionType: InteractionType, trackingNumber: string) =>
    reportEvent({
      type: "interaction",
      interactionType,
      pageType,
      interactionValue: JSON.stringify({ referral, trackingNumber }),
    });

  function showKnown(deliveryId: string | undefined) {
    const text = t("Packages.AddPackage.PackageAlreadyTracked");
    if (!deliveryId) return showInfo(text);
    showCta({
      text,
      ctaText: t("Packages.AddPackage.ViewPackage"),
      onCta: () => navigation.navigate("Delivery", { deliveryId }),
    });
  }

  function show(answer: Answer | undefined, error: unknown, trackingNumber: string) {
    const refusal = answer?.userErrors[0]?.message ?? graphQLErrorsOf(error)[0]?.message;
    if (hasErrorCode(answer?.userErrors, "TRACKER_EXISTS")) {
      report(InteractionType.AddDeliveryErrorDuplicate, trackingNumber);
      showKnown(answer?.delivery?.id);
    } else if (refusal) {
      showError({ text: refusal, duration: LONG_TOAST_DURATION });
    } else if (answer?.delivery) {
      report(InteractionType.AddDeliverySuccess, trackingNumber);
      showInfo(t("Packages.AddPackage.PackageAdded"));
    }
  }

  return useActions(() => ({
    async addDelivery({ input }: { input: DeliveryAddInput }) {
      const result = await client.mutate({
        mutation: DeliveryAddDocument,
        variables: { input },
        errorPolicy: "all",
      });
      const { data, error } = result;
      if (error && !graphQLErrorsOf(error).length) throw error;

      const answer = data?.deliveryAdd;
      if (answer?.delivery) {
        if (!answer.userErrors.length) putFirstInOrdersList(client.cache, answer.delivery);
        // A known package can be new here: the answer to adding it was lost.
        refetchTrackingTab(client);
        produceEventBusEvent("tracker_created", { trackerId: answer.delivery.id });
      }
      show(answer, error, input.trackingCode);
      return result;
    },
  })).send.addDelivery;
}

/** The orders tab has the package at once, also when it was never open. */
function putFirstInOrdersList(cache: ApolloCache, delivery: DeliveryInListFragment) {
  cache.updateQuery(
    { query: DeliveriesOrdersListFilteredDocument, variables: createQueryVariables() },
    (loaded) => ({
      deliveriesOrdersList: {
        __typename: "DeliveriesOrdersListConnection" as const,
        pageInfo: { __typename: "PageInfo" as const, hasNextPage: false, endCursor: null },
        ...loaded?.deliveriesOrdersList,
        nodes: [delivery, ...(loaded?.deliveriesOrdersList?.nodes ?? [])],
      },
    }),
  );
}

function refetchTrackingTab(client: ApolloClient) {
  const asked = client.refetchQueries({
    include: "active",
    onQueryUpdated: ({ queryName, variables }) =>
      queryName === "FeedQuery" && variables.id === "tracking_tab",
  });
  // What the tab shows stays, and it asks again when it is next opened.
  asked.catch(() => undefined);
}
