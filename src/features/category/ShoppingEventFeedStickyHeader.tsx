import { Platform, StyleSheet } from "react-native";
import { interpolate, type SharedValue, useAnimatedProps, useAnimatedStyle } from "react-native-reanimated";
import { FakeInput } from "@/features/search/FakeInput";
import { useOpenShoppingEvent } from "@/features/shopping-event/useOpenShoppingEvent";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { AnimatedBlurView } from "@/shared/components/glass/BlurOverlay";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { GiveawayToastOverFeed } from "./GiveawayToastOverFeed";

interface Props {
  /** How much of it the shopping event's banner needs, which lies under the feed. */
  room: Readonly<SharedValue<number>>;
  scrollY: SharedValue<number>;
  /** Gets where in the feed the search input stands. */
  searchInputOffset: SharedValue<number>;
  /** The screen shows the search input at its top, in place of this one. */
  showStickyTypeahead: Readonly<SharedValue<boolean>>;
  loading: boolean;
  onFakeInputPress: () => void;
}

/** Room for the event's banner, and on its lower edge the search input. */
export function ShoppingEventFeedStickyHeader({
  room,
  scrollY,
  searchInputOffset,
  showStickyTypeahead,
  loading,
  onFakeInputPress,
}: Props) {
  const openEvent = useOpenShoppingEvent();
  const roomStyle = useAnimatedStyle(() => ({ height: room.get() }));
  const input = useAnimatedStyle(() => ({ opacity: showStickyTypeahead.get() ? 0 : 1 }));
  return (
    <Box>
      <Box>
        <Shade scrollY={scrollY} />
        {/* The list lies over the banner and gets its presses. Screen readers find the banner itself. */}
        <Touchable feedback="none" accessible={false} onPress={openEvent}>
          <ReanimatedBox style={roomStyle} />
        </Touchable>
      </Box>
      <ReanimatedBox
        paddingBottom="space-8"
        style={input}
        onLayout={({ nativeEvent }) => searchInputOffset.set(nativeEvent.layout.y)}
      >
        <FakeInput onPress={onFakeInputPress} />
      </ReanimatedBox>
      {!loading && (
        <ReanimatedBox pointerEvents="box-none" style={[styles.overRoom, roomStyle]}>
          <GiveawayToastOverFeed room={room} scrollY={scrollY} />
        </ReanimatedBox>
      )}
    </Box>
  );
}

/** Comes over the banner as that leaves, also behind the round corners of what follows. Only iOS blurs. */
function Shade({ scrollY }: { scrollY: SharedValue<number> }) {
  const style = useAnimatedStyle(() => ({ opacity: interpolate(scrollY.get(), [0, 100], [0, 1], "clamp") }));
  const blur = useAnimatedProps(() => ({
    intensity: interpolate(scrollY.get(), [0, 100], [0, 20], "clamp"),
  }));
  return Platform.OS === "ios" ? (
    <AnimatedBlurView tint="dark" animatedProps={blur} style={styles.shade} />
  ) : (
    <ReanimatedBox backgroundColor="bg-overlay-fixed-dark-40" style={[styles.shade, style]} />
  );
}

const styles = StyleSheet.create({
  overRoom: { position: "absolute", top: 0, left: 0, right: 0 },
  shade: { ...StyleSheet.absoluteFill, bottom: -16, pointerEvents: "none" },
});
