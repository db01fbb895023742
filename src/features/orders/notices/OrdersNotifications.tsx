import { NotificationFeedCategory } from "@app/schema";
import { useEffect, useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { useMarkNotificationsAsRead } from "@/network/notifications/useMarkNotificationsAsRead";
import type { IconName } from "@/shared/components/icons/types";
import { NotificationStack, type StackNotification } from "./NotificationStack";
import { useNotificationStackActions } from "./useNotificationStackActions";
import type { OrdersNotice } from "./useOrdersNotices";

interface Props {
  data?: readonly OrdersNotice[];
  /** Brings the notices into sight; they open once it is done. */
  onStackOpenStart?: () => Promise<void>;
}

/** Above the orders: mailboxes that were lost, accounts to confirm. */
export function OrdersNotifications({ data = [], onStackOpenStart }: Props) {
  const unreadIds = useRef<readonly string[]>([]);
  useEffect(() => {
    unreadIds.current = data.filter(({ readAt }) => readAt === null).map(({ id }) => id);
  }, [data]);
  useMarkNotificationsAsRead(unreadIds, NotificationFeedCategory.ORDERS);

  const stack = useOrdersNotificationStackProps(data);
  if (!stack.notifications.length) return null;
  return (
    <NotificationStack
      {...stack}
      onStackOpenStart={onStackOpenStart}
      wrapperProps={{
        marginHorizontal: "screen-margin",
        paddingTop: "space-8",
        paddingBottom: "space-20",
        testID: "orders-notifications",
      }}
    />
  );
}

const icons: { [type: string]: IconName | undefined } = {
  gmail_account_disconnected: "google-logo-colored",
  outlook_account_disconnected: "outlook-logo",
  user_verification: "tovo-boxed-logo",
};

/** The user comes back from these, and then goes on to the next notice. */
const CONNECT_ACCOUNT = ["tovoapp://connect_account/gmail", "tovoapp://connect_account/outlook"];

export function useOrdersNotificationStackProps(notices: readonly OrdersNotice[]) {
  const actions = useNotificationStackActions(notices, PageType.OrdersList);
  const notifications = notices
    .filter(({ interactedWithAt }) => interactedWithAt === null)
    .map(
      (notice): StackNotification => ({
        id: notice.id,
        title: t("Orders.Notifications.AccountDisconnected"),
        text: notice.title ?? undefined,
        iconName: icons[notice.type ?? ""],
        onPress: actions.getOnPressNotification(notice),
        onClear: (dismissed) => actions.onClearNotification(notice, dismissed),
        onImpression: () => actions.onShowNotification(notice),
        stackOverlayOnPressBehavior: CONNECT_ACCOUNT.includes(notice.action?.url ?? "")
          ? "persist"
          : undefined,
      }),
    );
  return { notifications, onClearAllNotifications: actions.onClearAllNotifications };
}
