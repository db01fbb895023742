import { formatDistanceToNow } from "date-fns/formatDistanceToNow";
import { isValid } from "date-fns/isValid";
import { parseISO } from "date-fns/parseISO";
import { memo, type ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { useReturnsToApp } from "@/platform/appState";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { FadingRow } from "./FadingRow";
import type { NotificationInCenterFragment } from "./notificationsCenter.generated";
import { RowContent } from "./RowContent";
import { type LinkOpeners, useLinkPress } from "./useLinkPress";

interface Props extends LinkOpeners {
  notification: NotificationInCenterFragment;
  /** Runs before its link opens. */
  onInteraction: (notification: NotificationInCenterFragment) => void;
  left?: ReactNode;
  right?: ReactNode;
  hide?: boolean;
}

/** One notification of the list. */
export const NotificationCard = memo(function NotificationCard({
  notification,
  onInteraction,
  left,
  right,
  hide = false,
  ...openers
}: Props) {
  const { title, body, createdAt, readAt, action } = notification;
  const press = useLinkPress({ url: action?.url, onPress: () => onInteraction(notification), ...openers });
  useReturnsToApp();
  const isUnread = !readAt;
  const age = isValid(parseISO(createdAt ?? ""))
    ? formatDistanceToNow(createdAt ?? "", { addSuffix: true })
    : "";
  const texts = [title, body, age].filter(Boolean);
  return (
    <FadingRow hide={hide}>
      <Touchable
        testID="NOTIFICATION_CARD"
        accessibilityRole="button"
        accessibilityLabel={[isUnread && t("NotificationsCenter.Unread"), ...texts]
          .filter(Boolean)
          .join(". ")}
        isListItem
        onPress={press}
      >
        <RowContent
          isUnread={isUnread}
          title={title ?? ""}
          caption={[body, age].filter(Boolean).join(" · ")}
          left={left}
          right={right}
        />
      </Touchable>
    </FadingRow>
  );
});
