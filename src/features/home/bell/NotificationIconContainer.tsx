import { NotificationFeedCategory } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { NavigationTabIcon } from "@/navigation/tabs/icons/NavigationTabIcon";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useUnreadNotificationCount } from "@/network/notifications/useUnreadNotificationCount";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox, type ReanimatedBoxProps } from "@/shared/components/box/ReanimatedBox";
import { HeaderAction } from "@/shared/components/header/HeaderAction";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { ACTIVITY_BADGE_TOP } from "@/shared/components/lists/ActivityBadge";
import { AnimatedActivityBadge } from "@/shared/components/lists/AnimatedActivityBadge";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { NotificationIcon } from "./NotificationIcon";

interface Props {
  /** "static" for a tab bar, which handles the press; "header" for a header's row of actions. */
  variant?: "default" | "static" | "header";
  /** Of the static one. */
  filled?: boolean;
  size?: IconSize;
  /** Of the default one. */
  style?: ReanimatedBoxProps["style"];
}

/** What the badge tells those who see it. */
export const spokenCount = (count: number) =>
  count > 0 ? { text: t("Home.UnreadNotifications", { count }) } : undefined;

/** The way to the notifications, with what waits there. */
export function NotificationIconContainer({ variant = "default", filled = false, size = "l", style }: Props) {
  const navigation = useTovoNavigation();
  const { unreadNotificationsCount: count } = useUnreadNotificationCount({
    category: NotificationFeedCategory.NOTIFICATION_CENTER,
  });
  const openNotifications = () => navigation.navigate("Home.Notifications");

  switch (variant) {
    case "static":
      return (
        <Box>
          <NavigationTabIcon name="bell" filledName="bell-filled" filled={filled} />
          <Box position="absolute" top={ACTIVITY_BADGE_TOP} left={12}>
            <AnimatedActivityBadge count={count} />
          </Box>
        </Box>
      );
    case "header":
      return (
        <HeaderAction
          expandableWidth
          accessibilityLabel={t("NotificationsCenter.Title")}
          onPress={openNotifications}
        >
          <Icon name="bell" size={size} color="text" />
          <Box position="absolute" top={ACTIVITY_BADGE_TOP} right={ACTIVITY_BADGE_TOP}>
            <AnimatedActivityBadge count={count} />
          </Box>
        </HeaderAction>
      );
    default:
      return (
        <Touchable
          hitSlop={HIT_SLOP_10}
          accessibilityLabel={t("NotificationsCenter.Title")}
          accessibilityValue={spokenCount(count)}
          onPress={openNotifications}
        >
          <ReanimatedBox
            height={32}
            aspectRatio={1}
            alignItems="center"
            justifyContent="center"
            borderRadius="radius-max"
            backgroundColor="bg-fill-secondary"
            style={style}
          >
            <NotificationIcon color="text" size={size} hasUnreadNotifications={count > 0} />
          </ReanimatedBox>
        </Touchable>
      );
  }
}
