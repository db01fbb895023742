import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import type { ReturnWish } from "./RequestReturn";
import { OrderRequestReturnDocument } from "./requestReturn.generated";

/** Sends the wish to the store, one at a time. After the store's yes the form closes. */
export function useRequestReturn(orderId: string) {
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { showInfo, showError } = useToast();
  const [isRequesting, setRequesting] = useState(false);

  const { send } = useActions(() => {
    let isRunning = false;
    const report = (interactionType: InteractionType) =>
      reportEvent({ type: "interaction", interactionType });
    async function ask(wishes: ReadonlyMap<string, ReturnWish>) {
      const returnLineItems = [...wishes].flatMap(([sourceLineItemId, { quantity, reason, notes }]) =>
        reason ? { sourceLineItemId, quantity, returnReason: reason, customerNote: notes } : [],
      );
      const { data, error } = await client.mutate({
        mutation: OrderRequestReturnDocument,
        variables: { id: orderId, returnLineItems },
        errorPolicy: "all",
      });
      const payload = data?.orderRequestReturn;
      // Without an answer nobody knows of a return.
      if (!payload || error || payload.userErrors.length)
        throw new Error(payload?.userErrors[0]?.message || t("RequestReturn.RequestError"), { cause: error });
    }
    return {
      async request(wishes: ReadonlyMap<string, ReturnWish>) {
        if (isRunning) return;
        isRunning = true;
        setRequesting(true);
        report(InteractionType.ReturnScreenRequestPressed);
        try {
          await ask(wishes);
          showInfo(t("RequestReturn.RequestSuccess"));
          report(InteractionType.ReturnScreenRequestSuccess);
          if (navigation.isFocused()) navigation.goBack();
        } catch (error) {
          showError(error instanceof Error ? error.message : undefined);
          report(InteractionType.ReturnScreenRequestFailed);
          isRunning = false;
          setRequesting(false);
        }
        // Also after a failure: the return may have been made all the same.
        produceEventBusEvent("order_management_refetch", { orderId });
      },
    };
  });
  return { request: send.request, isRequesting };
}
