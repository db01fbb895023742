/*
 * Draws the wheel of sample artists under a black overlay, a moving square, the title and an
 * invisible layer that takes the first touch. That touch starts the timeline of
 * `useHomeScreenAnimation`, whose shared values drive the styles here and whose state decides what
 * is mounted. When the timeline says so, the wheel is told to focus its first artist and the touch
 * layer goes. Later the button that leads to the sign-in appears.
 */
import { hideFromAccessibility, SafeAreaView, Text, useMinisDimensions } from "@app/minis-sdk";
import { useRef } from "react";
import { Pressable, StatusBar, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { calculateTitleFontSize } from "../fontSizes";
import { convertToAppArtist } from "../music/convertToAppArtist";
import { mockTopArtists } from "../music/mockTopArtists";
import {
  ArtistRouletteBackground,
  type ArtistRouletteBackgroundHandle,
} from "../roulette/ArtistRouletteBackground";
import { useArtistStore } from "../store/useArtistStore";
import { useAppNavigation } from "../useAppNavigation";
import { ConnectSpotifyButton } from "./ConnectSpotifyButton";
import { useHomeScreenAnimation } from "./useHomeScreenAnimation";

/**
 * Converted once, outside the component, so that the wheel gets the same array at each drawing.
 */
const artists = mockTopArtists.items.map(convertToAppArtist);

/** A curtain that the first touch opens, and behind it artists for everybody. */
export function HomeScreen() {
  const navigation = useAppNavigation();
  const { width, height } = useMinisDimensions();
  const openStore = useArtistStore();
  // The wheel is mounted behind the curtain from the start, so the handle is there when the
  // timeline calls it.
  const roulette = useRef<ArtistRouletteBackgroundHandle>(null);
  // The size matters only at the first drawing, where it sets the square's starting point; a later
  // change of the window doesn't move it.
  const { startAnimation, ...state } = useHomeScreenAnimation({ screenWidth: width, screenHeight: height });
  // True before the touch, since nobody has interacted, and for 1800 ms after it, since the
  // animation runs. Either flag alone would miss one of the two.
  const isCurtainClosed = !state.hasInteracted || state.isAnimating;
  const open = () => startAnimation(() => roulette.current?.focusFirstArtist());

  const overlayStyle = useAnimatedStyle(() => ({ opacity: state.overlayOpacity.get() }));
  const descriptionStyle = useAnimatedStyle(() => ({ opacity: state.descriptionOpacity.get() }));
  // The shifts come before the scale, so they are in points of the screen and don't shrink with
  // the square. On a screen of 400 by 800 it starts at 200 and 400, with its centre in the lower
  // right corner.
  const squareStyle = useAnimatedStyle(() => ({
    opacity: state.transitionOverlayOpacity.get(),
    transform: [
      { translateX: state.transitionOverlayTranslateX.get() },
      { translateY: state.transitionOverlayTranslateY.get() },
      { scale: state.transitionOverlayScale.get() },
    ],
  }));

  return (
    <View style={styles.container}>
      <StatusBar barStyle="light-content" />
      <View style={StyleSheet.absoluteFill} {...hideFromAccessibility(isCurtainClosed)}>
        <ArtistRouletteBackground ref={roulette} artists={artists} onArtistSelect={openStore} enableHaptic />
      </View>
      <Animated.View style={[styles.blackOverlay, overlayStyle]} pointerEvents="none" />
      <View style={styles.transitionOverlayContainer} pointerEvents="none">
        <Animated.View style={[styles.transitionOverlay, squareStyle]} />
      </View>
      <SafeAreaView style={styles.safeArea} pointerEvents="none">
        <View style={styles.titleContainer}>
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            // It is as large as fits already.
            maxFontSizeMultiplier={1}
            {...calculateTitleFontSize()}
            style={styles.appTitle}
          >
            Tunelot
          </Text>
        </View>
        {state.isDescriptionVisible && (
          <Animated.View style={[styles.descriptionContainer, descriptionStyle]}>
            <Text maxFontSizeMultiplier={1.6} style={styles.appDescription}>
              Get your merch playlist
            </Text>
            <Text maxFontSizeMultiplier={1.6} style={styles.artistName}>
              Touch to begin
            </Text>
          </Animated.View>
        )}
      </SafeAreaView>
      <ConnectSpotifyButton visible={state.isButtonVisible} onPress={() => navigation.navigate("Auth")} />
      {isCurtainClosed && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Show the artists"
          style={styles.interactionBlocker}
          // The first touch counts, also if it becomes a swipe. Screen readers and keys only press.
          onPressIn={open}
          onPress={open}
        />
      )}
    </View>
  );
}

/**
 * The layers depend on these `zIndex` values: black at 5, the square at 6, the texts at 10, the
 * button, which sets its own, at 15, and the touch layer at 20. So the first touch doesn't reach
 * anything below.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: "hidden", backgroundColor: "#000000" },
  blackOverlay: { ...StyleSheet.absoluteFill, zIndex: 5, backgroundColor: "rgb(0, 0, 0)" },
  transitionOverlayContainer: {
    ...StyleSheet.absoluteFill,
    zIndex: 6,
    alignItems: "center",
    justifyContent: "center",
  },
  transitionOverlay: { width: 300, height: 300, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  safeArea: { ...StyleSheet.absoluteFill, zIndex: 10 },
  titleContainer: { position: "absolute", top: "12%", left: "8%", width: "80%" },
  descriptionContainer: { position: "absolute", top: "40%", left: "8%", width: "80%", zIndex: 10 },
  appTitle: { color: "#FFFFFF", fontWeight: "700", letterSpacing: 0.15, textAlign: "left" },
  appDescription: {
    color: "#FFFFFF",
    fontSize: 24,
    lineHeight: 28,
    fontWeight: "700",
    letterSpacing: 0.15,
    opacity: 0.4,
    textAlign: "left",
  },
  artistName: {
    marginTop: 8,
    color: "#FFFFFF",
    fontSize: 24,
    lineHeight: 28,
    fontWeight: "500",
    opacity: 0.8,
    textAlign: "left",
  },
  interactionBlocker: { ...StyleSheet.absoluteFill, zIndex: 20 },
});
