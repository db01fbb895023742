import { NotificationFeedCategory } from "@app/schema";
import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { spokenCount } from "@/features/home/bell/NotificationIconContainer";
import {
  getShoppingEventMediaBackgroundColorByHandle,
  getShoppingEventMediaUrlByHandle,
  MediaHandle,
} from "@/features/shopping-event/shoppingEvent";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { useUnreadNotificationCount } from "@/network/notifications/useUnreadNotificationCount";
import { Box } from "@/shared/components/box/Box";
import { GlassBox } from "@/shared/components/glass/GlassBox";
import { Icon } from "@/shared/components/icons/Icon";
import { isLightTextClearerOn } from "@/shared/components/images/colorTests";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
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
  const isBell = id === QUICK_LINK_IDS.NOTIFICATIONS;
  const hasOnlyIcon = isProfile || isBell;
  const { unreadNotificationsCount } = useUnreadNotificationCount({
    category: NotificationFeedCategory.NOTIFICATION_CENTER,
    skip: !isBell,
  });
  const { pictureUrl, ground } = useEventLook(id);
  const color = ground ? ground.textColor : "text";
  return (
    <TouchableWithScale
      accessibilityRole="link"
      accessibilityLabel={label ?? undefined}
      accessibilityValue={spokenCount(unreadNotificationsCount)}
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
        {ground && (
          <Box
            borderRadius="radius-max"
            overflow="hidden"
            style={[StyleSheet.absoluteFill, { backgroundColor: ground.color }]}
          >
            {ground.url && <FastImageBox source={{ uri: ground.url }} style={StyleSheet.absoluteFill} />}
          </Box>
        )}
        {isProfile && <ProfileQuickLinkButton />}
        {icon && (
          <EventPicture key={pictureUrl} url={pictureUrl}>
            <Icon name={icon} size="l" color={color} />
          </EventPicture>
        )}
        {!hasOnlyIcon && !!label && (
          <Text variant="buttonMedium" color={color}>
            {label}
          </Text>
        )}
        {isBell && (
          <Box position="absolute" top={0} right={0}>
            <AnimatedActivityBadge count={unreadNotificationsCount} />
          </Box>
        )}
      </HStack>
    </TouchableWithScale>
  );
}

/** A shopping event dresses the way to its offers. */
function useEventLook(id: string) {
  const media = useShoppingEvent().shoppingEvent?.media;
  if (id !== QUICK_LINK_IDS.OFFERS) return {};
  const background = MediaHandle.OFFERS_QUICK_LINK_BACKGROUND_APP;
  const color = getShoppingEventMediaBackgroundColorByHandle(background, media);
  return {
    pictureUrl: getShoppingEventMediaUrlByHandle(MediaHandle.OFFERS_QUICK_LINK_IMAGE_APP, media),
    // Without its colour nobody knows which texts can be read on a picture.
    ground: !!color && {
      color,
      url: getShoppingEventMediaUrlByHandle(background, media),
      textColor: isLightTextClearerOn(color) ? ("text-fixed-light" as const) : ("text-fixed-dark" as const),
    },
  };
}

/** Takes the icon's place once it has loaded. */
function EventPicture({ url, children }: { url?: string; children: ReactNode }) {
  const [isLoaded, setLoaded] = useState(false);
  if (!url) return children;
  return (
    <Box>
      <Box opacity={isLoaded ? 0 : 1}>{children}</Box>
      <FastImageBox
        source={{ uri: url }}
        borderRadius="radius-4"
        style={StyleSheet.absoluteFill}
        onLoad={() => setLoaded(true)}
      />
    </Box>
  );
}
