import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import { OrderRequestReturnDocument } from "./requestReturn.generated";
import type { ReturnWishes } from "./useReturnWishes";

/** What the store has against a return, in words for the user. */
class ReturnRefused extends Error {
  override name = "ReturnRefused";
}

/** Sends the wish to the store, one at a time. After the store's yes the form closes. */
export function useRequestReturn(orderId: string, onFailed: () => void) {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { showInfo, showError, showErrorWithNetworkCheck } = useToast();
  const [isRequesting, setRequesting] = useState(false);
  const isRunning = useRef(false);

  const report = (interactionType: InteractionType) => reportEvent({ type: "interaction", interactionType });
  async function ask(wishes: ReturnWishes) {
    const returnLineItems = [...wishes].flatMap(([sourceLineItemId, { quantity, reason, notes }]) =>
      reason ? { sourceLineItemId, quantity, returnReason: reason, customerNote: notes } : [],
    );
    const { data, error } = await client.mutate({
      mutation: OrderRequestReturnDocument,
      variables: { id: orderId, returnLineItems },
      errorPolicy: "all",
    });
    const payload = data?.orderRequestReturn;
    const [refusal] = payload?.userErrors ?? [];
    if (refusal) throw new ReturnRefused(refusal.message ?? "");
    // Without an answer nobody knows of a return.
    if (!payload || error) throw error ?? new ReturnRefused();
  }
  const { send } = useActions(() => ({
    async request(wishes: ReturnWishes) {
      if (isRunning.current) return;
      isRunning.current = true;
      setRequesting(true);
      report(InteractionType.ReturnScreenRequestPressed);
      try {
        await ask(wishes);
        showInfo(t("RequestReturn.RequestSuccess"));
        report(InteractionType.ReturnScreenRequestSuccess);
        if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
      } catch (error) {
        const text = t("RequestReturn.RequestError");
        if (error instanceof ReturnRefused) showError(error.message || text);
        else showErrorWithNetworkCheck(text);
        report(InteractionType.ReturnScreenRequestFailed);
        isRunning.current = false;
        setRequesting(false);
        onFailed();
      }
      // Also after a failure: the return may have been made all the same.
      produceEventBusEvent("order_management_refetch", { orderId });
    },
  }));
  return { request: send.request, isRequesting };
}
