import { useApolloClient } from "@apollo/client/react";
import { InteractionType } from "@/analytics/vocabulary";
import { inTurn } from "@/core/lib/inTurn";
import { useActions } from "@/core/state/hooks";
import { useToast } from "@/shared/components/toast/useToast";
import { NotificationSubscriptionUpdateDocument } from "./notificationsSettings.generated";
import { useReportEvent } from "./useReportEvent";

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
        const { data } = await changeInTurn(() =>
          client.mutate({ mutation: NotificationSubscriptionUpdateDocument, variables: { type, push } }),
        );
        const refusal = data?.notificationSubscriptionUpdate?.userErrors[0];
        if (refusal) showError(refusal.message);
      } catch {
        showErrorWithNetworkCheck();
      }
    },
  }));
  return send.update;
}
