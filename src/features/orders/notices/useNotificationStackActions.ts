import { useApolloClient } from "@apollo/client/react";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { PageType } from "@/core/currentPage/pageType";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { refetchShown } from "@/network/hooks/refetchShown";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import type { PressResult } from "./NotificationStack";
import { NotificationsMarkAsInteractedDocument } from "./notices.generated";

/** A notice as the server sends it. */
export interface Notice {
  id: string;
  type?: string | null;
  /** Set once the user has pressed or cleared it. */
  interactedWithAt?: string | null;
  action?: { url?: string | null } | null;
}

export function reportCardInteraction(
  reportEvent: ReturnType<typeof useQuillet>["reportEvent"],
  { id, type }: Notice,
  interactionType: InteractionType,
  pageType: PageType = PageType.NotificationsCenter,
) {
  reportEvent({
    type: "interaction",
    pageType,
    interactionType,
    interactionValue: type ?? undefined,
    uiComponentDescription: "notification_item",
    uiComponentId: id,
  });
}

/** What the cards of a stack do when they are seen, pressed and cleared. */
export function useNotificationStackActions(notifications: readonly Notice[], pageType: PageType) {
  const { reportEvent } = useQuillet();
  const openInAppLink = useOpenInAppLink();
  const openUrl = useUrlNavigationHandler();
  const client = useApolloClient();

  const mark = (notices: readonly Notice[], interactionType: InteractionType, isReported = true) => {
    const open = notices.filter(({ interactedWithAt }) => !interactedWithAt);
    if (open.length === 0) return;
    if (isReported) {
      for (const notice of open) reportCardInteraction(reportEvent, notice, interactionType, pageType);
    }
    const notificationIds = open.map(({ id }) => id);
    safeFireAndForget(async () => {
      await client.mutate({
        mutation: NotificationsMarkAsInteractedDocument,
        variables: { notificationIds },
      });
      refetchShown(client, "HomeFeedNotifications", "OrdersNotifications");
    });
  };

  return {
    getOnPressNotification(notice: Notice) {
      const url = notice.action?.url;
      if (!url) return undefined;
      return async (): Promise<PressResult> => {
        try {
          await (url.startsWith("https") ? openInAppLink(url) : openUrl({ url }));
        } catch {
          // The notice stays, and can be pressed again.
          return { clearNotification: false };
        }
        mark([notice], InteractionType.InAppNotificationTapped);
        return { clearNotification: true };
      };
    },
    onClearNotification: (notice: Notice, dismissed: boolean) =>
      mark([notice], InteractionType.InAppNotificationClear, dismissed),
    onClearAllNotifications: () => mark(notifications, InteractionType.InAppNotificationClear),
    onShowNotification: ({ id, type }: Notice) =>
      reportEvent({
        type: "entity_card_impression",
        entityId: `${type}-${id}`,
        entityType: EntityType.Unknown,
        sectionId: "NotificationStack",
        pageType,
        yPos: 0,
      }),
  };
}
