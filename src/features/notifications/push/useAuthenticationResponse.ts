import { useApolloClient } from "@apollo/client/react";
import { produceEventBusEvent } from "@/core/eventBus";
import type { FormattedNotification } from "./formattedNotification";
import { sendPurchaseAnswer } from "./purchaseAnswer";

/** The user has answered on the push itself whether a purchase is theirs. */
export function useAuthenticationResponse() {
  const client = useApolloClient();
  return (notification: FormattedNotification) => {
    const { data, action } = notification;
    produceEventBusEvent("authentication_response_received", { ...data, action });
    return sendPurchaseAnswer(client, notification);
  };
}
