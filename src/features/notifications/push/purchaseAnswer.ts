import type { ApolloClient } from "@apollo/client";
import { respondToPurchase } from "@/features/pay/approval/respondToPurchase";
import type { FormattedNotification } from "./formattedNotification";

/** Tells the server which button the user has pressed on the push about a purchase. */
export const sendPurchaseAnswer = (
  client: ApolloClient,
  { data, action = "" }: Pick<FormattedNotification, "data" | "action">,
) =>
  respondToPurchase(client, {
    token: data.auth_code ?? "",
    status: action,
    analyticsTraceId: data.analytics_trace_id,
  });
