import { useEffect, useMemo, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import {
  getGiveawayToastDataFromShoppingEvent,
  isGiveawayToastVisible,
} from "@/features/shopping-event/banner/giveawayToast";
import { ShoppingEventClaimingToast } from "@/features/shopping-event/banner/ShoppingEventClaimingToast";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { useBottomTabBarContext } from "@/navigation/tabs/BottomTabBarContext";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

interface Props {
  /** The height of the banner. */
  room: Readonly<SharedValue<number>>;
  scrollY: SharedValue<number>;
}

/** Between the toast and the banner's lower edge, in points. */
const MARGIN = 24;

/**
 * The event's giveaway on the lower part of its banner. While the feed scrolls it keeps its place, once that is in
 * sight: with large text the banner can reach below the screen. Then it fades.
 */
export function GiveawayToastOverFeed({ room, scrollY }: Props) {
  const { height } = useWindowDimensions();
  const { tabBarHeight } = useBottomTabBarContext();
  const { shoppingEvent } = useShoppingEvent();
  const offered = useMemo(() => getGiveawayToastDataFromShoppingEvent(shoppingEvent), [shoppingEvent]);
  // A toast that is over keeps its words until it has faded.
  const [shown, setShown] = useState(offered);
  const presence = useSharedValue(1);
  useEffect(() => {
    if (isGiveawayToastVisible(offered)) {
      setShown(offered);
      presence.set(1);
    } else {
      presence.set(withTiming(0, undefined, (isDone) => isDone && scheduleOnRN(setShown, offered)));
    }
  }, [offered, presence]);

  const style = useAnimatedStyle(() => {
    const hidden = Math.max(0, room.get() - MARGIN - (height - tabBarHeight));
    const scrolled = scrollY.get() - hidden;
    const opacity = presence.get() * interpolate(scrolled, [80, 160], [1, 0], "clamp");
    return {
      opacity,
      pointerEvents: opacity > 0 ? "auto" : "none",
      transform: [{ translateY: Math.max(0, scrolled) }],
    };
  });
  return (
    <ReanimatedBox style={[styles.toast, style]}>
      <ShoppingEventClaimingToast toast={shown} />
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({ toast: { position: "absolute", bottom: MARGIN, left: 16, right: 16 } });
