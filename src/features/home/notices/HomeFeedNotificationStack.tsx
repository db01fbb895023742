import { NotificationFeedCategory, PayEscrowInfoStatus } from "@app/schema";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { DYNAMIC_CARD_SPACING } from "@/features/feed/sizes/stickyFeed";
import { NotificationStack } from "@/features/orders/notices/NotificationStack";
import { useNotificationStackActions } from "@/features/orders/notices/useNotificationStackActions";
import { useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { useQuery } from "@/network/hooks/useQuery";
import { useOnAppActivate } from "@/platform/appState";
import { Box } from "@/shared/components/box/Box";
import { usePayEscrowInfoQuerySignal } from "@/shop/pay/usePayEscrowInfoQuerySignal";
import { HomeFeedNotificationsDocument } from "./homeFeedNotifications.generated";

const ESCROW_VERIFICATION = "pay_escrow_verification_required";

/** The server's notices above the home feed, for users whose wallet details a store keeps or has kept. */
export function HomeFeedNotificationStack() {
  const escrow = usePayEscrowInfoQuerySignal({ fetchPolicy: "cache-and-network" });
  const notices = useQuery(HomeFeedNotificationsDocument, {
    variables: { category: NotificationFeedCategory.HOME_FEED, first: 20 },
    fetchPolicy: "cache-and-network",
  });
  const { send } = useActions(() => ({
    refetch() {
      // Both queries keep their failure.
      notices.refetch().catch(() => undefined);
      escrow.refetch().catch(() => undefined);
    },
  }));
  useFocusEffect(useCallback(() => send.refetch(), [send]));
  useOnAppActivate(send.refetch);

  const nodes = notices.data?.notificationFeed?.nodes ?? [];
  const actions = useNotificationStackActions(nodes, PageType.TovoHome);
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const margin = dynamicHeightsEnabled ? DYNAMIC_CARD_SPACING : "space-20";

  const isEscrowPending = escrow.status.value === PayEscrowInfoStatus.PENDING;
  const shown = nodes.filter(
    ({ interactedWithAt, type }) =>
      interactedWithAt === null && (isEscrowPending || type !== ESCROW_VERIFICATION),
  );
  const hasEscrow = !!escrow.status.value && !escrow.error.value;
  if (!hasEscrow || notices.error || shown.length === 0) return null;

  return (
    <Box marginHorizontal={margin}>
      <NotificationStack
        notifications={shown.map((notice) => ({
          id: notice.id,
          title: notice.title ?? undefined,
          iconName: "exclamation-circle-filled",
          iconColor: "bg-brand",
          onImpression: () => actions.onShowNotification(notice),
          onPress: actions.getOnPressNotification(notice),
          onClear: (dismissed) => actions.onClearNotification(notice, dismissed),
        }))}
        onClearAllNotifications={actions.onClearAllNotifications}
        wrapperProps={{ marginBottom: margin, testID: "home-feed-notifications" }}
      />
    </Box>
  );
}
