import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from "react-native-reanimated";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import { useOnAppActivate } from "@/platform/appState";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import { AnimatedActivityBadge } from "@/shared/components/lists/AnimatedActivityBadge";
import type { ColorToken } from "@/shared/components/theme/theme";

/** Degrees to either side, dying away. */
const SWINGS = [16, -14, 11, -8, 5, -2, 0];
const SWING_DURATION = 90;
const RING_DELAY = 200;

interface Props {
  color?: ColorToken;
  size?: IconSize;
  hasUnreadNotifications: boolean;
}

/** A bell that rings when there is news, and carries a dot until it is read. */
export function NotificationIcon({ color, size, hasUnreadNotifications }: Props) {
  const angle = useSharedValue(0);
  const style = useAnimatedStyle(() => ({
    transformOrigin: "top",
    transform: [{ rotate: `${angle.get()}deg` }],
  }));
  const { send } = useActions(() => ({
    ring: () =>
      angle.set(withSequence(...SWINGS.map((degrees) => withTiming(degrees, { duration: SWING_DURATION })))),
  }));

  useOnValueChange(hasUnreadNotifications, send.ring);
  useEffect(() => {
    if (!hasUnreadNotifications) return;
    const timer = setTimeout(send.ring, RING_DELAY);
    return () => clearTimeout(timer);
  }, [hasUnreadNotifications, send]);

  return (
    <Box>
      <ReanimatedBox style={style}>
        <Icon name="bell" size={size} color={color} />
      </ReanimatedBox>
      <Box position="absolute" top={-9} left={16}>
        <AnimatedActivityBadge size="space-12" show={hasUnreadNotifications} />
      </Box>
      <RingAgain hasUnreadNotifications={hasUnreadNotifications} ring={send.ring} />
    </Box>
  );
}

/** What came while the user was away has rung unheard. */
function RingAgain({ hasUnreadNotifications, ring }: { hasUnreadNotifications: boolean; ring: () => void }) {
  const isFocused = useIsFocused();
  const before = useRef(hasUnreadNotifications);
  const hasJustChanged = before.current !== hasUnreadNotifications;
  useEffect(() => {
    before.current = hasUnreadNotifications;
  });
  useOnAppActivate(() => {
    if (isFocused && hasJustChanged) setTimeout(ring, RING_DELAY);
  });
  return null;
}
