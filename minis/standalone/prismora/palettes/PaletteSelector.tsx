import { PressableAnimated, snapping, snapTarget, Text, useMinisDimensions } from "@app/minis-sdk";
import { useEffect, useRef, useState } from "react";
import { Platform, Pressable, StyleSheet, View } from "react-native";
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { textColorOn } from "../theme";
import type { PaletteColor } from "./types";

interface Props {
  /** Keep the list and the handler from one render to the next: at each new one the strip reports again. */
  data: readonly PaletteColor[];
  handleShare: () => void;
  handleColorChange: (hex: string) => void;
  /** Asks for a colour by its position. */
  currentIndex?: number;
}

const SLOT = 181;
/** By distance from the middle, in slots. */
const WIDTHS = [165, 44, 20];
const HEIGHTS = [44, 44, 20];
/** How far they are drawn towards the middle, as shares of the mini's width. */
const SHIFTS = [0, 0.15, 0.473];
/** Presses that follow so soon count once. */
const PRESS_PAUSE = Platform.OS === "android" ? 300 : 200;
const isBrowser = Platform.OS === "web";
/** Browsers tell of no end: a strip that rests so long has settled. */
const SETTLED_AFTER = 120;

/** The palette's colours side by side. The one in the middle is the chosen one, and what it makes can be shared. */
export function PaletteSelector({ data, handleShare, handleColorChange, currentIndex }: Props) {
  const { width } = useMinisDimensions();
  const list = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const isBusy = useSharedValue(false);
  const [selectedIndex, setSelectedIndex] = useState(currentIndex ?? 0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const inset = (width - SLOT) / 2;

  const scrollTo = (index: number, animated = true) => list.current?.scrollTo({ x: index * SLOT, animated });

  function settle(at: number) {
    // Phones stop at whole pixels, beside the slot's own place.
    const index = Math.round(at / SLOT);
    const color = data[index];
    if (!color || index === selectedIndex) return;
    setSelectedIndex(index);
    handleColorChange(color.hex);
  }
  function settleSoon(at: number) {
    clearTimeout(settling.current);
    settling.current = setTimeout(() => {
      isBusy.value = false;
      settle(at);
    }, SETTLED_AFTER);
  }
  useEffect(() => () => clearTimeout(settling.current), []);

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      offset.value = contentOffset.x;
      if (!isBrowser) return;
      isBusy.value = true;
      scheduleOnRN(settleSoon, contentOffset.x);
    },
    onMomentumBegin: () => {
      isBusy.value = true;
    },
    onMomentumEnd: ({ contentOffset }) => {
      isBusy.value = false;
      scheduleOnRN(settle, contentOffset.x);
    },
  });

  function press(index: number, { hex }: PaletteColor) {
    if (isBusy.value) return;
    isBusy.value = true;
    setTimeout(() => {
      isBusy.value = false;
    }, PRESS_PAUSE);
    setSelectedIndex(index);
    handleColorChange(hex);
    scrollTo(index);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new wish moves the strip.
  useEffect(() => {
    const color = currentIndex === undefined ? undefined : data[currentIndex];
    if (currentIndex === undefined || !color) return;
    setSelectedIndex(currentIndex);
    handleColorChange(color.hex);
    scrollTo(currentIndex);
  }, [currentIndex, data, handleColorChange]);

  // It stands on the chosen colour, which can be white.
  const color = textColorOn(data[selectedIndex]?.hex ?? "#000000");
  return (
    <View style={styles.area}>
      <Animated.ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...snapping({ interval: SLOT, margin: inset })}
        {...(Platform.OS === "android" && { decelerationRate: 0.85, disableIntervalMomentum: true })}
        pagingEnabled={Platform.OS === "ios"}
        // The colours at the sides are drawn far from their slots.
        removeClippedSubviews={false}
        contentContainerStyle={{ paddingHorizontal: inset }}
        onScroll={onScroll}
        // A strip that has just come, or has a new width, doesn't stand where it should.
        onContentSizeChange={() => scrollTo(selectedIndex, false)}
      >
        {data.map((color, index) => (
          <Pill
            key={color.name}
            {...{ color, index, offset, width }}
            isSelected={index === selectedIndex}
            onPress={() => press(index, color)}
          />
        ))}
      </Animated.ScrollView>
      <View style={[styles.share, { left: inset }]}>
        <PressableAnimated onPress={handleShare}>
          <View style={[styles.sharePill, { borderColor: color }]}>
            <Text variant="buttonLarge" fontWeight="bold" style={[styles.label, { color }]}>
              Share
            </Text>
          </View>
        </PressableAnimated>
      </View>
    </View>
  );
}

interface PillProps {
  color: PaletteColor;
  index: number;
  offset: SharedValue<number>;
  /** Of the mini. */
  width: number;
  isSelected: boolean;
  onPress: () => void;
}

function Pill({ color: { name, hex }, index, offset, width, isSelected, onPress }: PillProps) {
  const look = useAnimatedStyle(() => {
    const slots = offset.value / SLOT - index;
    const at = (values: number[]) => interpolate(Math.abs(slots), [0, 1, 2], values, Extrapolation.CLAMP);
    return {
      width: at(WIDTHS),
      height: at(HEIGHTS),
      transform: [{ translateX: Math.sign(slots) * Math.round(at(SHIFTS) * width) }],
    };
  });
  return (
    <View style={[styles.slot, snapTarget]}>
      <Animated.View style={[styles.pill, { backgroundColor: hex }, look]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={name}
          aria-selected={isSelected}
          style={StyleSheet.absoluteFill}
          onPress={onPress}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingVertical: 20 },
  slot: { width: SLOT, height: 44, alignItems: "center", justifyContent: "center" },
  pill: { borderRadius: 999, overflow: "hidden" },
  share: { position: "absolute", top: 14, width: SLOT },
  sharePill: {
    height: 56,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 999,
    borderWidth: 2,
  },
  label: { fontSize: 16 },
});
