import { iconsMap, PressableAnimated, Text } from "@app/minis-legacy-sdk";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { formatLikeCount } from "./formatLikeCount";
import { BUMP, TURN } from "./motion";
import { RollingDigit } from "./RollingDigit";
import { type CardVariant, isVariantOf, VariantLayout } from "./variants";

interface Props {
  variant: CardVariant;
  isLiked: boolean;
  likes: number;
  /** Gives false, or fails, when the like was not recorded. */
  onLikePress?: (isLiked: boolean) => unknown;
}

/** A heart with the number of those who pressed it. It changes at once, and back if nobody recorded it. */
export function LikeCounter({ variant, isLiked, likes, onLikePress }: Props) {
  const isStill = isVariantOf(VariantLayout.grid, variant);
  const [shown, setShown] = useState({ isLiked, likes, isRising: true });
  const [given, setGiven] = useState({ isLiked, likes });
  if (given.isLiked !== isLiked || given.likes !== likes) {
    setGiven({ isLiked, likes });
    setShown({ isLiked, likes, isRising: likes === shown.likes ? shown.isRising : likes > shown.likes });
  }

  const bump = useSharedValue(0);
  const isHandling = useRef(false);
  async function handleLikePress() {
    if (isHandling.current) return;
    isHandling.current = true;
    const before = shown;
    const isRising = !before.isLiked;
    const count = Math.max(0, before.likes + (isRising ? 1 : -1));
    setShown({ isLiked: isRising, likes: count, isRising });
    if (!isStill) bump.set(withSequence(withSpring(1, BUMP), withSpring(0, BUMP)));
    try {
      if ((await onLikePress?.(isRising)) === false) setShown({ ...before, isRising: !isRising });
    } catch (error) {
      console.error("Error during onLikePress:", error);
      setShown({ ...before, isRising: !isRising });
    }
    isHandling.current = false;
  }

  const likedProgress = useSharedValue(shown.isLiked ? 1 : 0);
  useEffect(() => {
    const aim = shown.isLiked ? 1 : 0;
    likedProgress.set(isStill ? aim : withTiming(aim, TURN));
  }, [shown.isLiked, isStill, likedProgress]);
  const look = useAnimatedStyle(() => {
    const progress = likedProgress.get();
    return {
      backgroundColor: interpolateColor(progress, [0, 1], ["rgba(0, 0, 0, 0.2)", "rgba(255, 255, 255, 1)"]),
      shadowOpacity: interpolate(progress, [0, 1], [0, 0.25], "clamp"),
      shadowRadius: interpolate(progress, [0, 1], [0, 4], "clamp"),
      elevation: interpolate(progress, [0, 1], [0, 5], "clamp"),
    };
  });
  const bounce = useAnimatedStyle(() => ({ transform: [{ scale: 1 + bump.get() * 0.2 }] }));

  const Heart = iconsMap[shown.isLiked ? "heart" : "favorites-heart"];
  const size = isStill ? 16 : 20;
  return (
    <PressableAnimated
      accessibilityRole="button"
      accessibilityLabel={`Like, ${shown.likes === 1 ? "1 like" : `${shown.likes} likes`}`}
      aria-pressed={shown.isLiked}
      hitSlop={12}
      bounceOnPress={false}
      opacityOnPress={false}
      onPress={() => void handleLikePress()}
    >
      <Animated.View style={[styles.counter, isStill && styles.small, look]}>
        <Animated.View style={bounce}>
          <Heart width={size} height={size} color={shown.isLiked ? "#7C65E3" : "#ffffff"} />
        </Animated.View>
        <Count {...shown} isStill={isStill} />
      </Animated.View>
    </PressableAnimated>
  );
}

interface CountProps {
  isLiked: boolean;
  likes: number;
  isRising: boolean;
  isStill: boolean;
}

/** Digits that can roll, as long as there are few. */
function Count({ isLiked, likes, isRising, isStill }: CountProps) {
  const size = likes < 100 ? styles.few : styles.many;
  const style = { ...size, color: isLiked ? "#121212" : "#ffffff" };
  if (isStill || likes >= 1000) {
    return (
      <Text variant="bodySmall" maxFontSizeMultiplier={1.5} style={style}>
        {formatLikeCount(likes)}
      </Text>
    );
  }
  const digits = String(likes);
  return (
    <View style={styles.digits}>
      {digits.length > 1 && (
        <Text variant="bodySmall" maxFontSizeMultiplier={1.5} style={style}>
          {digits.slice(0, -1)}
        </Text>
      )}
      <RollingDigit digit={digits.slice(-1)} isRising={isRising} style={style} />
    </View>
  );
}

const styles = StyleSheet.create({
  counter: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
    shadowColor: "#000000",
    shadowOffset: { width: 0, height: 2 },
  },
  small: { minHeight: 28, gap: 4, paddingHorizontal: 8, borderRadius: 14 },
  digits: { flexDirection: "row", justifyContent: "center" },
  few: { fontSize: 15, lineHeight: 20, fontVariant: ["tabular-nums"] },
  many: { fontSize: 13, lineHeight: 18, fontVariant: ["tabular-nums"] },
});
