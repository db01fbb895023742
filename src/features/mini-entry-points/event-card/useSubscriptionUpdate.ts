import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import type { EntryPointOf } from "@/features/mini-entry-points/context";
import { sendAgainWhenLost } from "@/network/changes/sendAgainWhenLost";
import { graphQLErrorsOf } from "@/network/errors";
import { useMutation } from "@/network/hooks/useMutation";
import { useToast } from "@/shared/components/toast/useToast";
import { type MiniSubscriptionFragment, MiniSubscriptionUpdateDocument } from "./subscription.generated";

export type Event = EntryPointOf<"MiniEventCardV2EntryPoint">;

/** Whether the user hears of this event, and not only of the same topic elsewhere. */
export const isSubscribedTo = (
  { mini, notificationTopic, scopedEntity }: Event,
  subscriptions: readonly MiniSubscriptionFragment[] | null,
) =>
  (subscriptions ?? []).some(
    ({ miniHandle, topicHandle, scopedEntityId }) =>
      miniHandle === mini?.handle && topicHandle === notificationTopic && scopedEntityId === scopedEntity,
  );

/**
 * Gives what has the user notified of an event, or no longer. It tells what the server says afterwards, and rejects
 * when the server refuses.
 */
export function useSubscriptionUpdate(event: Event) {
  const [update] = useMutation(MiniSubscriptionUpdateDocument);
  const { showError, showErrorWithNetworkCheck } = useToast();
  const refusal = (message: string, cause?: unknown) => {
    showError(t("MinisPlatform.EntryPoints.EventCard.Errors.Generic"));
    return new Error(message, { cause });
  };
  return useActions(() => ({
    async updateSubscription({ enable }: { enable: boolean }) {
      const send = () =>
        update({
          variables: {
            enable,
            miniHandle: event.mini?.handle ?? "",
            scopedEntity: event.scopedEntity,
            topicHandle: event.notificationTopic ?? "",
          },
          update(cache, { data: answer }) {
            const active = answer?.miniNotificationsSubscriptionUpdate?.activeSubscriptions;
            const id = cache.identify({ ...event });
            // The page can be drawn anew without being asked for.
            if (active && id) cache.modify({ id, fields: { activeSubscriptions: () => active } });
          },
        });
      const { data } = await sendAgainWhenLost(send).catch((error) => {
        const [said] = graphQLErrorsOf(error);
        if (said) throw refusal(said.message, error);
        showErrorWithNetworkCheck();
        throw error;
      });
      const { activeSubscriptions, alerts, userErrors } = data?.miniNotificationsSubscriptionUpdate ?? {};
      if (!activeSubscriptions) throw refusal("No data returned from mutation");
      if (userErrors?.[0]) throw refusal(userErrors[0].message);
      return { isSubscribed: isSubscribedTo(event, activeSubscriptions), alerts: alerts ?? [] };
    },
  })).send.updateSubscription;
}
