import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { currentLanguageTag, t } from "@/core/i18n/translator";
import { useActions, useConst } from "@/core/state/hooks";
import { SECTIONS_OF_AN_ORDER } from "@/features/orders/order-page/useOrderManagement";
import { useLeaveScreen } from "@/navigation/useLeaveScreen";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { useToast } from "@/shared/components/toast/useToast";
import {
  OrderRequestReturnDocument,
  OrderReturnInformationDocument,
  type ReturnableItemFragment,
} from "./requestReturn.generated";
import type { ReturnWishes } from "./useReturnWishes";

/** What the store has against a return, in words for the user. */
class ReturnRefused extends Error {
  override name = "ReturnRefused";
}

type Refusals = readonly { message: string }[];

/** What can still go back of an order. */
export const returnInformationOf = (orderId: string) => ({
  query: OrderReturnInformationDocument,
  variables: { orderId, first: SECTIONS_OF_AN_ORDER, locale: currentLanguageTag },
});

const countOf = (id: string, items: readonly ReturnableItemFragment[] | undefined) =>
  items?.find(({ lineItem }) => lineItem?.sourceLineItemId === id)?.quantity ?? 0;

/** Sends the wish to the store, one at a time. After the store's yes the form closes. */
export function useRequestReturn(
  orderId: string,
  returnable: readonly ReturnableItemFragment[],
  onFailed: () => void,
) {
  const client = useApolloClient();
  const leave = useLeaveScreen();
  const { reportEvent } = useQuillet();
  const { showInfo, showError, showErrorWithNetworkCheck } = useToast();
  const [isRequesting, setRequesting] = useState(false);
  const isRunning = useRef(false);
  const last = useConst((): LastTry<Refusals | undefined> => ({}));

  const report = (interactionType: InteractionType) => reportEvent({ type: "interaction", interactionType });
  async function ask(wishes: ReturnWishes) {
    const returnLineItems = [...wishes].flatMap(([sourceLineItemId, { quantity, reason, notes }]) =>
      reason ? { sourceLineItemId, quantity, returnReason: reason, customerNote: notes } : [],
    );
    const refusals = await makeChange(client, {
      async send(earlier) {
        // The form has yet to show what is left of it.
        if (earlier) return undefined;
        const variables = { id: orderId, returnLineItems };
        const { data } = await client.mutate({ mutation: OrderRequestReturnDocument, variables });
        return data?.orderRequestReturn?.userErrors;
      },
      question: returnInformationOf(orderId),
      find({ order }) {
        const left = order?.returnInformation?.returnableLineItems?.nodes;
        const isOnItsWay = returnLineItems.every(
          ({ sourceLineItemId: id, quantity }) => countOf(id, left) <= countOf(id, returnable) - quantity,
        );
        return left && isOnItsWay ? [] : undefined;
      },
      once: { wish: JSON.stringify(returnLineItems), last },
      onLate: () => !isRunning.current && send.succeed(),
    });
    // Without an answer nobody knows of a return.
    if (!refusals || refusals.length) throw new ReturnRefused(refusals?.[0]?.message ?? "");
  }
  const { send } = useActions(() => ({
    succeed() {
      showInfo(t("RequestReturn.RequestSuccess"));
      report(InteractionType.ReturnScreenRequestSuccess);
      produceEventBusEvent("order_management_refetch", { orderId });
      leave();
    },
    async request(wishes: ReturnWishes) {
      if (isRunning.current) return;
      isRunning.current = true;
      setRequesting(true);
      report(InteractionType.ReturnScreenRequestPressed);
      try {
        await ask(wishes);
        send.succeed();
      } catch (error) {
        const text = t("RequestReturn.RequestError");
        if (error instanceof ReturnRefused) showError(error.message || text);
        else showErrorWithNetworkCheck(text);
        report(InteractionType.ReturnScreenRequestFailed);
        isRunning.current = false;
        setRequesting(false);
        onFailed();
        // The return may have been made all the same.
        produceEventBusEvent("order_management_refetch", { orderId });
      }
    },
  }));
  return { request: send.request, isRequesting };
}
