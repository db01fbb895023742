import { useApolloClient } from "@apollo/client/react";
import { InteractionType } from "@/analytics/vocabulary";
import { inTurn } from "@/core/lib/inTurn";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
import { useToast } from "@/shared/components/toast/useToast";
import {
  NotificationSubscriptionsDocument,
  NotificationSubscriptionUpdateDocument,
  type NotificationSubscriptionUpdateMutation,
} from "./notificationsSettings.generated";
import { useReportEvent } from "./useReportEvent";

type Payload =
  | Pick<NonNullable<NotificationSubscriptionUpdateMutation["notificationSubscriptionUpdate"]>, "userErrors">
  | null
  | undefined;

// Each answer tells all settings: one that came late would take back the next change.
const changeInTurn = inTurn();

/** Gives what turns a kind of notifications on or off. The cache, and with it the row, follows what the server says. */
export function useSubscriptionUpdate() {
  const client = useApolloClient();
  const report = useReportEvent();
  const { showError, showErrorWithNetworkCheck } = useToast();
  const { send } = useActions(() => ({
    async update(type: string, push: boolean) {
      report(InteractionType.NotificationSubscriptionToggled, type, String(push));
      try {
        const payload = await changeInTurn(() =>
          makeChange(client, {
            async send(): Promise<Payload> {
              const variables = { type, push };
              const { data } = await client.mutate({
                mutation: NotificationSubscriptionUpdateDocument,
                variables,
              });
              return data?.notificationSubscriptionUpdate;
            },
            question: { query: NotificationSubscriptionsDocument, variables: {} },
            find({ notificationSubscriptions }) {
              const settings = notificationSubscriptions?.settings?.sections?.flatMap(
                (each) => each.settings,
              );
              const isTaken = settings?.some((each) => each.type === type && !!each.push === push);
              return isTaken ? { userErrors: [] } : undefined;
            },
          }),
        );
        const refusal = payload?.userErrors[0];
        if (refusal) showError(refusal.message);
      } catch {
        showErrorWithNetworkCheck();
      }
    },
  }));
  return send.update;
}
