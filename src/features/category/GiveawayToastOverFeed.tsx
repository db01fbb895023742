import { useEffect, useMemo, useState } from "react";
import { StyleSheet } from "react-native";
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
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

/** The event's giveaway on the lower part of its banner. It keeps its place while the feed scrolls, and fades. */
export function GiveawayToastOverFeed({ scrollY }: { scrollY: SharedValue<number> }) {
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
    const opacity = presence.get() * interpolate(scrollY.get(), [80, 160], [1, 0], "clamp");
    return {
      opacity,
      pointerEvents: opacity > 0 ? "auto" : "none",
      transform: [{ translateY: Math.max(0, scrollY.get()) }],
    };
  });
  return (
    <ReanimatedBox style={[styles.toast, style]}>
      <ShoppingEventClaimingToast toast={shown} />
    </ReanimatedBox>
  );
}

const styles = StyleSheet.create({ toast: { position: "absolute", bottom: 24, left: 16, right: 16 } });
