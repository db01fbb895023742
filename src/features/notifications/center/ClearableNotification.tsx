import { t } from "@/core/i18n/translator";
import { useURISchemeRouter } from "@/features/feed/useURISchemeRouter";
import { DisappearingViewProvider } from "@/shared/components/disappearing/DisappearingViewProvider";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { SwipeableActionRow } from "@/shared/components/swipeable/SwipeableActionRow";
import { NotificationCard } from "./NotificationCard";
import { NotificationImage } from "./NotificationImage";
import type { NotificationInCenterFragment } from "./notificationsCenter.generated";

interface Props {
  notification: NotificationInCenterFragment;
  onInteraction: (notification: NotificationInCenterFragment) => void;
  clear: (notification: NotificationInCenterFragment) => void;
}

/** A notification that a swipe takes out of the list. */
export function ClearableNotification({ notification, onInteraction, clear }: Props) {
  const deepLinksRouter = useURISchemeRouter();
  const openInAppLink = useOpenInAppLink();
  const { id, image, fallbackImage } = notification;
  return (
    <DisappearingViewProvider itemId={id} slide={100}>
      <SwipeableActionRow
        groupId="notifications"
        id={id}
        actions={[
          {
            icon: "delete",
            accessibilityLabel: t("NotificationsCenter.ClearLabel"),
            hidesRow: true,
            onPress: () => clear(notification),
          },
        ]}
      >
        <NotificationCard
          notification={notification}
          onInteraction={onInteraction}
          deepLinksRouter={deepLinksRouter}
          openInAppLink={openInAppLink}
          left={<NotificationImage url={image?.url} fallbackUrl={fallbackImage?.url} />}
        />
      </SwipeableActionRow>
    </DisappearingViewProvider>
  );
}
