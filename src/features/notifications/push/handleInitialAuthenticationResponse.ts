import type { ApolloClient } from "@apollo/client";
import { setAppOpenTriggeredExternally } from "@/network/links/appBootPriorityLink";
import { takeInitialAuthenticationResponse } from "./initialNotification";
import { sendPurchaseAnswer } from "./purchaseAnswer";

/**
 * Answers a purchase that the user has approved or refused on its push, which started the app. An iPhone gives the
 * app little time for it, so it doesn't wait for the first screen.
 */
export async function handleInitialAuthenticationResponse(client: ApolloClient) {
  const notification = await takeInitialAuthenticationResponse();
  if (!notification) return;
  setAppOpenTriggeredExternally();
  await sendPurchaseAnswer(client, notification);
}
