import { Touchable } from "@app/minis-legacy-sdk";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import type { MarrowbyLink } from "./post";

interface Props {
  link: MarrowbyLink;
  /** Of its product. */
  label: string;
  onPress: (link: MarrowbyLink) => void;
  /** Its diameter. */
  size: number;
  isActive: boolean;
}

const SPRING = { damping: 10, mass: 1, stiffness: 300 };

/** A mark on a photo, where a product is. */
export function OverlayLink({ link, label, onPress, size, isActive }: Props) {
  const scale = useSharedValue(1);
  useEffect(() => scale.set(withSpring(isActive ? 0.75 : 1, SPRING)), [isActive, scale]);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View
      style={[styles.place, { left: `${link.relative_x * 100}%`, top: `${link.relative_y * 100}%` }, style]}
    >
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-expanded={isActive}
        hitSlop={6}
        onPress={() => onPress(link)}
        style={[
          { width: size, height: size, borderRadius: size / 2 },
          isActive ? styles.active : styles.inactive,
        ]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute" },
  active: { backgroundColor: "white" },
  inactive: { backgroundColor: "rgba(255, 255, 255, 0.8)", boxShadow: "0 0 8px rgba(0, 0, 0, 0.9)" },
});
