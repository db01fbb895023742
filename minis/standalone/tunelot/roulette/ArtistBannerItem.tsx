/*
 * Puts a banner at its spot on the wheel and lets it be pressed and read out only while it is in
 * front. The place is fixed when it is drawn, while the scale can be a shared value that changes
 * by itself, so the wheel can move without drawing its banners again.
 */
import { hideFromAccessibility, Touchable } from "@app/minis-sdk";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import type { Artist } from "../types";
import { ArtistBanner, BANNER_RADIUS } from "./ArtistBanner";
import type { BannerPosition } from "./calculateBannerPosition";

interface Props {
  artist: Artist;
  isFocused: boolean;
  animationScale: number | Readonly<SharedValue<number>>;
  position: Pick<BannerPosition, "x" | "y" | "rotationDeg">;
  /**
   * A new function alone doesn't cause a redraw, so the one given must stay valid;
   * `ArtistRoulette` passes one that looks up the latest handler.
   */
  onPress: () => void;
  /** Screen readers can't drag the wheel. */
  onTurn?: (steps: number) => void;
}

/**
 * `ArtistRoulette` adds `steps` to the place in front. An action of another name gives 0.
 */
const turns = [
  { name: "next", label: "Next artist", steps: 1 },
  { name: "previous", label: "Previous artist", steps: -1 },
];

/** A banner in its place on the wheel. It draws again only for another artist, or when it comes to the front or leaves. */
export const ArtistBannerItem = memo(
  ({ artist, isFocused, animationScale, position: { x, y, rotationDeg }, onPress, onTurn }: Props) => {
    // The banner is scaled and rotated about its own centre and then moved, so neither affects `x`
    // and `y`.
    const place = useAnimatedStyle(() => ({
      transform: [
        { translateX: x },
        { translateY: y },
        { rotate: `${rotationDeg}deg` },
        { scale: typeof animationScale === "number" ? animationScale : animationScale.get() },
      ],
    }));
    // Comes after the hook, since hooks must run at each drawing.
    if (!artist.id) return null;
    return (
      <Animated.View
        style={[styles.item, { zIndex: isFocused ? 10 : 1 }, place]}
        {...hideFromAccessibility(!isFocused)}
      >
        <Touchable
          accessibilityLabel={artist.name}
          accessibilityHint="Shows what there is to buy"
          accessibilityActions={turns}
          onAccessibilityAction={({ nativeEvent: { actionName } }) =>
            onTurn?.(turns.find(({ name }) => name === actionName)?.steps ?? 0)
          }
          accessible={isFocused}
          disabled={!isFocused}
          activeOpacity={0.85}
          onPress={onPress}
        >
          <ArtistBanner artist={artist} />
        </Touchable>
        {!isFocused && <View style={styles.shade} pointerEvents="none" />}
      </Animated.View>
    );
  },
  (before, now) => before.artist.id === now.artist.id && before.isFocused === now.isFocused,
);

const styles = StyleSheet.create({
  item: { position: "absolute" },
  shade: {
    ...StyleSheet.absoluteFill,
    borderRadius: BANNER_RADIUS,
    backgroundColor: "rgba(0, 0, 0, 0.7)",
  },
});
