import { snapping, snapTarget, useMinisDimensions, useReportInteraction } from "@app/minis-sdk";
import { useCallback, useEffect, useRef, useState } from "react";
import { Platform, StyleSheet, View } from "react-native";
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { Outfit } from "../types";
import { OutfitCard } from "./OutfitCard";

/** As shares of the mini's width. */
const ITEM = 0.6;
const GAP = 0.01;
const ROOM_AROUND = 60;
/** Neighbours come so much nearer, in points, and what is in front grows. */
const NEARER = 40;
const IN_FRONT = 1.1;
const follow = { duration: 100, easing: Easing.out(Easing.quad) };
/** Browsers tell of no end: a carousel that rests so long has settled. */
const SETTLED_AFTER = 120;
const isBrowser = Platform.OS === "web";

interface Props {
  outfits: readonly Outfit[];
  currentIndex: number;
  setCurrentIndex: (index: number) => void;
  onImageLoad?: (imageUrl: string) => void;
  /** The room that there is for it, in points. */
  maxHeight?: number;
}

/** One outfit after the other. The one in the middle is the current one. */
export function OutfitCarousel({
  outfits,
  currentIndex,
  setCurrentIndex,
  onImageLoad,
  maxHeight = Number.POSITIVE_INFINITY,
}: Props) {
  const { width } = useMinisDimensions();
  const reportInteraction = useReportInteraction();
  const list = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const lastIndex = useRef<number>(undefined);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const itemHeight = Math.min(ITEM * width * 2, maxHeight - ROOM_AROUND);
  const slot = (ITEM + GAP) * width;
  const inset = (width - slot) / 2;
  const clampedIndex = Math.max(0, Math.min(currentIndex, outfits.length - 1));

  const moveTo = (index: number) => list.current?.scrollTo({ x: index * slot, animated: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another place or list moves it.
  useEffect(() => {
    const outfit = outfits[clampedIndex];
    if (!outfit) return;
    if (lastIndex.current === undefined) {
      reportInteraction({
        interactionType: "carousel_opened",
        interactionValue: `carousel_opened_on_${outfit.date}`,
      });
      lastIndex.current = clampedIndex;
    }
    // What has just settled there is left alone.
    if (Math.round(offset.get() / slot) !== clampedIndex) moveTo(clampedIndex);
  }, [clampedIndex, outfits]);

  function settle(at: number) {
    // Phones stop at whole pixels, beside the slot's own place.
    const index = Math.round(at / slot);
    const outfit = outfits[index];
    if (!outfit) return;
    if (lastIndex.current !== undefined && index !== lastIndex.current) {
      reportInteraction({
        interactionType: "carousel_scroll_interaction",
        interactionValue: `carousel_scroll_to_outfit_on_${outfit.date}`,
      });
    }
    lastIndex.current = index;
    setCurrentIndex(index);
  }
  function settleSoon(at: number) {
    clearTimeout(settling.current);
    settling.current = setTimeout(settle, SETTLED_AFTER, at);
  }
  useEffect(() => () => clearTimeout(settling.current), []);

  const onScroll = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      offset.set(contentOffset.x);
      if (isBrowser) scheduleOnRN(settleSoon, contentOffset.x);
    },
    onMomentumEnd: ({ contentOffset }) => {
      scheduleOnRN(settle, contentOffset.x);
    },
  });
  /** The place that is nearest to the middle, also on the way. */
  const [nearest, setNearest] = useState(clampedIndex);
  useAnimatedReaction(
    () => Math.round(offset.get() / slot),
    (index, before) => {
      if (index !== before) scheduleOnRN(setNearest, index);
    },
  );

  return (
    <View style={{ height: itemHeight + ROOM_AROUND }}>
      <Animated.ScrollView
        ref={list}
        horizontal
        scrollEnabled={outfits.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // Neighbours are drawn beside their slots.
        removeClippedSubviews={false}
        contentContainerStyle={{ paddingHorizontal: inset }}
        onScroll={onScroll}
        // It can't go to its place before it is as wide.
        onContentSizeChange={() => moveTo(clampedIndex)}
        {...snapping({ interval: slot, margin: inset })}
      >
        {outfits.map((outfit, index) => (
          <View
            key={outfit.id}
            style={[styles.slot, { width: slot }, index === nearest && styles.front, snapTarget]}
          >
            {Math.abs(index - nearest) <= 1 && (
              <CarouselItem {...{ outfit, index, offset, slot, onImageLoad }} height={itemHeight} />
            )}
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

interface ItemProps extends Pick<Props, "onImageLoad"> {
  outfit: Outfit;
  index: number;
  /** How far the carousel is scrolled. */
  offset: SharedValue<number>;
  slot: number;
  height: number;
}

function CarouselItem({ outfit, index, offset, slot, height, onImageLoad }: ItemProps) {
  const look = useAnimatedStyle(() => {
    /** 0 in the middle, 1 a slot to the right of it. */
    const place = index - offset.get() / slot;
    const scale =
      interpolate(place, [-1.5, -0.2, 0, 0.2, 1.5], [0.8, 0.9, 1, 0.9, 0.8], "clamp") *
      interpolate(place, [-1, 0, 1], [1, IN_FRONT, 1], "clamp");
    return {
      transform: [
        { translateX: -NEARER * place },
        { rotateZ: `${Math.max(-1, Math.min(place, 1))}deg` },
        { scale: withTiming(scale, follow) },
      ],
    };
  });
  const { imageUrl } = outfit;
  const reportLoad = useCallback(() => {
    if (imageUrl) onImageLoad?.(imageUrl);
  }, [imageUrl, onImageLoad]);
  return (
    <Animated.View style={look}>
      <OutfitCard outfit={outfit} width={height / 2} height={height} onImageLoad={reportLoad} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: { alignItems: "center", justifyContent: "center" },
  // Neighbours stand so near that they reach behind it.
  front: { zIndex: 1 },
});
