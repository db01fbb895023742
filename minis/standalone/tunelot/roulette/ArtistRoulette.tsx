import { impact } from "@app/minis-sdk";
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withSpring,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { Artist } from "../types";
import { ArtistBannerItem } from "./ArtistBannerItem";
import { calculateBannerPosition, WHEEL_RADIUS } from "./calculateBannerPosition";

export interface ArtistRouletteHandle {
  /**
   * Turns the wheel to an artist after a delay in milliseconds, or puts it there. The velocity is that at the start,
   * in banners a second: a negative one winds up first.
   */
  animateToIndex: (index: number, delay?: number, isAnimated?: boolean, velocity?: number) => void;
}

interface Props {
  ref?: Ref<ArtistRouletteHandle>;
  artists: readonly Artist[];
  /** Of the wheel's centre from that of its area. In front is what stands left of the centre. */
  offsetX: number;
  offsetY: number;
  onFocusChange: (artist: Artist) => void;
  onArtistSelect: (artist: Artist) => void;
  enableHaptic: boolean;
}

/** Banners don't cover each other's names. With fewer artists a part of the wheel stays empty. */
const FEWEST_PLACES = 12;
/** Banners further than this from the front, in degrees, are off any screen. */
const SIGHT = 75;
const SCALE_ASIDE = 0.88;
const SPRING = { damping: 20, stiffness: 90, mass: 1 };
/** In seconds. How far a flick carries. */
const CARRY = 0.18;
/** In banners. So far the wheel is dragged to go on to the next one: half the way would be half a screen. */
const ENOUGH = 0.15;
/** In banners. Who lets go of a moving wheel picks nobody, though browsers tell of a press. */
const REST = 0.03;

const modulo = (value: number, count: number) => ((value % count) + count) % count;

const keys: Record<string, number> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

/** A wheel that the user turns, one artist in front. */
export function ArtistRoulette({
  ref,
  artists,
  offsetX,
  offsetY,
  onFocusChange,
  onArtistSelect,
  enableHaptic,
}: Props) {
  const places = Math.max(artists.length, FEWEST_PLACES);
  const isFull = artists.length === places;
  const last = isFull ? Number.POSITIVE_INFINITY : Math.max(0, artists.length - 1);
  const first = isFull ? Number.NEGATIVE_INFINITY : 0;
  const pointsApart = (2 * Math.PI * WHEEL_RADIUS) / places;

  /** The place in front. It grows on beyond the last one. */
  const turn = useSharedValue(0);
  const start = useSharedValue(0);
  const [focused, setFocused] = useState(0);

  const focus = (place: number) => {
    const index = modulo(place, places);
    setFocused(index);
    const artist = artists[index];
    if (artist) onFocusChange(artist);
  };
  const feel = () => {
    if (enableHaptic) impact("light");
  };
  useAnimatedReaction(
    () => Math.round(turn.get()),
    (place, before) => {
      if (place === before) return;
      scheduleOnRN(focus, place);
      if (before !== null) scheduleOnRN(feel);
    },
  );

  const turnTo = (place: number, velocity = 0) => {
    "worklet";
    turn.set(withSpring(clamp(place, first, last), { ...SPRING, velocity }));
  };
  const turnBy = (steps: number) => turnTo(Math.round(turn.get()) + steps);

  useImperativeHandle(ref, () => ({
    animateToIndex(index, delay = 0, isAnimated = true, velocity = 0) {
      const place = clamp(index, 0, Math.max(0, artists.length - 1));
      turn.set(isAnimated ? withDelay(delay, withSpring(place, { ...SPRING, velocity })) : place);
    },
  }));

  const pan = usePanGesture({
    activeOffsetY: [-8, 8],
    onActivate: () => start.set(turn.get()),
    onUpdate: ({ translationY }) => turn.set(clamp(start.get() + translationY / pointsApart, first, last)),
    onDeactivate: ({ velocityY }) => {
      const velocity = velocityY / pointsApart;
      const way = turn.get() + velocity * CARRY - start.get();
      turnTo(Math.round(start.get()) + Math.sign(way) * Math.floor(Math.abs(way) + 1 - ENOUGH), velocity);
    },
  });
  const wheelStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: offsetX },
      { translateY: offsetY },
      { rotate: `${180 - (turn.get() * 360) / places}deg` },
    ],
  }));

  // Banners keep the function that they were first drawn with.
  const latest = useRef(onArtistSelect);
  useEffect(() => {
    latest.current = onArtistSelect;
  }, [onArtistSelect]);
  const [select] = useState(() => (artist: Artist) => {
    if (Math.abs(turn.get() - Math.round(turn.get())) < REST) latest.current(artist);
  });

  return (
    <GestureDetector gesture={pan}>
      <View
        style={styles.area}
        collapsable={false}
        tabIndex={0}
        role="group"
        aria-label="Artists"
        onKeyDown={({ nativeEvent: { key } }) => keys[key] && turnBy(keys[key])}
      >
        <Animated.View style={[styles.wheel, wheelStyle]} pointerEvents="box-none">
          {artists.map((artist, index) => {
            const distance = modulo(index - focused + places / 2, places) - places / 2;
            if (Math.abs(distance) * (360 / places) > SIGHT) return null;
            return (
              <Place
                key={artist.id}
                artist={artist}
                isFocused={distance === 0}
                onSelect={select}
                onTurn={turnBy}
                {...{ index, places, turn }}
              />
            );
          })}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

interface PlaceProps {
  artist: Artist;
  index: number;
  places: number;
  turn: SharedValue<number>;
  isFocused: boolean;
  onSelect: (artist: Artist) => void;
  onTurn: (steps: number) => void;
}

/** A banner grows on its way to the front. */
function Place({ artist, index, places, turn, isFocused, onSelect, onTurn }: PlaceProps) {
  const scale = useDerivedValue(() => {
    const steps = Math.abs(turn.get() - index) % places;
    const distance = Math.min(1, steps, places - steps);
    return 1 - distance * (1 - SCALE_ASIDE);
  });
  return (
    <ArtistBannerItem
      artist={artist}
      isFocused={isFocused}
      animationScale={scale}
      position={calculateBannerPosition(index, places)}
      onPress={() => onSelect(artist)}
      onTurn={onTurn}
    />
  );
}

const SIZE = 2 * WHEEL_RADIUS + 600;

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  // It holds all banners: Android looks for what is touched only within.
  wheel: {
    position: "absolute",
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
  },
});
