import { NotificationFeedCategory } from "@app/schema";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useUnreadNotificationCount } from "@/network/notifications/useUnreadNotificationCount";
import { Box } from "@/shared/components/box/Box";
import { GlassBox } from "@/shared/components/glass/GlassBox";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { AnimatedActivityBadge } from "@/shared/components/lists/AnimatedActivityBadge";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Text } from "@/shared/components/text/Text";
import { ProfileQuickLinkButton } from "./ProfileQuickLinkButton";
import { QUICK_LINK_IDS, type QuickLink, quickLinkIcons } from "./quickLinks";

interface Props {
  action: QuickLink;
  /** The feed's cards reach the top of the screen: the button stands on glass. */
  isUsingDynamicHeights: boolean;
}

const HEIGHT = 40;

/** A shortcut above the home feed. */
export function QuickActionButton({ action: { id, label, url }, isUsingDynamicHeights }: Props) {
  const openUrl = useUrlNavigationHandler();
  const icon = quickLinkIcons.get(id);
  const isProfile = id === QUICK_LINK_IDS.ACCOUNT_SETTINGS;
  const hasOnlyIcon = isProfile || id === QUICK_LINK_IDS.NOTIFICATIONS;
  return (
    <TouchableWithScale
      accessibilityRole="link"
      accessibilityLabel={label ?? undefined}
      onPress={() => url && safeFireAndForget(() => openUrl({ url }))}
    >
      <HStack
        height={HEIGHT}
        minWidth={HEIGHT}
        gap="space-6"
        alignItems="center"
        justifyContent="center"
        borderRadius="radius-max"
        paddingHorizontal={hasOnlyIcon ? "space-0" : "space-12"}
        backgroundColor={isUsingDynamicHeights ? "transparent" : "bg-fill-secondary"}
      >
        {isUsingDynamicHeights && <GlassBox borderRadius={HEIGHT / 2} />}
        {isProfile && <ProfileQuickLinkButton />}
        {icon && <Icon name={icon} size="l" color="text" />}
        {!hasOnlyIcon && !!label && <Text variant="buttonMedium">{label}</Text>}
        {id === QUICK_LINK_IDS.NOTIFICATIONS && <UnreadDot />}
      </HStack>
    </TouchableWithScale>
  );
}

function UnreadDot() {
  const { unreadNotificationsCount: count } = useUnreadNotificationCount({
    category: NotificationFeedCategory.NOTIFICATION_CENTER,
  });
  return (
    <Box position="absolute" top={0} right={0}>
      <AnimatedActivityBadge count={count} />
    </Box>
  );
}
