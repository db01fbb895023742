import { NotificationFeedCategory, PayEscrowInfoStatus } from "@app/schema";
import {
  type ReadonlySignal,
  type Signal,
  signal,
  useComputed,
  useSignalEffect,
} from "@preact/signals-react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { useActions } from "@/core/state/hooks";
import { DYNAMIC_CARD_SPACING } from "@/features/feed/sizes/stickyFeed";
import { useHomeLayout } from "@/features/home/useHomeLayout";
import { NotificationStack } from "@/features/orders/notices/NotificationStack";
import { useNotificationStackActions } from "@/features/orders/notices/useNotificationStackActions";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useOnAppActivate } from "@/platform/appState";
import { Box } from "@/shared/components/box/Box";
import { usePayEscrowInfoQuerySignal } from "@/shop/pay/usePayEscrowInfoQuerySignal";
import { HomeFeedNotificationsDocument } from "./homeFeedNotifications.generated";

const ESCROW_VERIFICATION = "pay_escrow_verification_required";

interface Props {
  /** Is told once there is an answer, or a failure. */
  areKnown?: Signal<boolean>;
  /** The feed below can be pressed. */
  isFeedShown?: ReadonlySignal<boolean>;
}

const never = signal(false);

/** The server's notices above the home feed, for users whose wallet details a store keeps or has kept. */
export function HomeFeedNotificationStack({ areKnown, isFeedShown = never }: Props) {
  const escrow = usePayEscrowInfoQuerySignal({ fetchPolicy: "cache-and-network" });
  const notices = useQuerySignal(HomeFeedNotificationsDocument, {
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

  useSignalEffect(() => {
    const isKnown = [notices, escrow].every(({ data, error }) => data.value || error.value);
    if (isKnown && areKnown) areKnown.value = true;
  });

  const nodes = notices.data.value?.notificationFeed?.nodes ?? [];
  const actions = useNotificationStackActions(nodes, PageType.TovoHome);
  const { isSticky } = useHomeLayout();
  const margin = isSticky ? DYNAMIC_CARD_SPACING : "space-20";

  const shown = useComputed(() => {
    // A later failure takes nothing away: the feed would move up from under a finger.
    if (!escrow.status.value) return [];
    const isEscrowPending = escrow.status.value === PayEscrowInfoStatus.PENDING;
    const all = notices.data.value?.notificationFeed?.nodes ?? [];
    return all.filter(
      ({ interactedWithAt, type }) =>
        interactedWithAt === null && (isEscrowPending || type !== ESCROW_VERIFICATION),
    );
  });
  const { hasRoom } = useRoomAbove({
    isThere: useComputed(() => shown.value.length > 0),
    isPageShown: isFeedShown,
  });
  if (!hasRoom.value || shown.value.length === 0) return null;

  return (
    <Box marginHorizontal={margin}>
      <NotificationStack
        notifications={shown.value.map((notice) => ({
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
