/*
 * Stacks a dark veil, two full-screen gradients and the wheel of artists, in that order from back
 * to front. When the wheel reports who is in front, the colour goes through showColorOf to the
 * gradient transition, which repaints the hidden layer and then fades the upper one in or out. The
 * same function runs again whenever the list of artists changes.
 */
import { LinearGradient } from "expo-linear-gradient";
import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { DEFAULT_COLOR } from "../music/convertToAppArtist";
import type { Artist } from "../types";
import { ArtistRoulette, type ArtistRouletteHandle } from "./ArtistRoulette";
import { createGradientColors, useGradientTransition } from "./useGradientTransition";

export interface ArtistRouletteBackgroundHandle {
  focusFirstArtist: () => void;
}

interface Props {
  ref?: Ref<ArtistRouletteBackgroundHandle>;
  artists: readonly Artist[];
  onArtistSelect: (artist: Artist) => void;
  /** Default false. */
  enableHaptic?: boolean;
}

/** Fills the screen with a wheel of artists, on the colour of the one in front. */
export function ArtistRouletteBackground({ ref, artists, onArtistSelect, enableHaptic = false }: Props) {
  const roulette = useRef<ArtistRouletteHandle>(null);
  // Holds the id and not the artist, because a new list can bring the same artist with another
  // colour. Nothing drawn reads it, so a ref spares a render.
  const focusedId = useRef<string>(undefined);
  const { currentGradient, nextGradient, nextOpacity, handleColorChange } = useGradientTransition();
  const nextStyle = useAnimatedStyle(() => ({ opacity: nextOpacity.get() }));

  // The handle sees artists through its closure, so it is made anew with each list. Otherwise the
  // check for an empty list would go by an old one.
  useImperativeHandle(
    ref,
    () => ({
      focusFirstArtist() {
        if (artists.length) roulette.current?.animateToIndex(2, 0, true, -5);
      },
    }),
    [artists],
  );

  const showColorOf = (artist: Artist | undefined) => {
    // An artist who is missing or has no id leaves both the remembered id and the colour as they
    // were, for instance when the one in front is gone from a new list.
    if (!artist?.id) return;
    focusedId.current = artist.id;
    handleColorChange(artist.color || DEFAULT_COLOR);
  };
  // An artist's colour can become known while they are in front.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  useEffect(() => showColorOf(artists.find(({ id }) => id === focusedId.current)), [artists]);

  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[StyleSheet.absoluteFill, styles.veil]} pointerEvents="none" />
      <Gradient color={currentGradient} />
      <Animated.View style={[StyleSheet.absoluteFill, nextStyle]} pointerEvents="none">
        <Gradient color={nextGradient} />
      </Animated.View>
      <ArtistRoulette
        ref={roulette}
        artists={artists}
        offsetX={825}
        offsetY={0}
        onFocusChange={showColorOf}
        onArtistSelect={onArtistSelect}
        enableHaptic={enableHaptic}
      />
    </View>
  );
}

const Gradient = ({ color }: { color: string }) => (
  <LinearGradient
    colors={createGradientColors(color)}
    locations={[0, 0.35, 0.85]}
    start={{ x: 0, y: 0 }}
    end={{ x: 0.65, y: 0.85 }}
    style={StyleSheet.absoluteFill}
    pointerEvents="none"
  />
);

const styles = StyleSheet.create({ veil: { backgroundColor: "rgba(11, 11, 11, 0.6)" } });
