import { Button, Image, Text } from "@app/minis-sdk";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { useColorExtractor } from "./analysis/useColorExtractor";
import { useImageProcessing } from "./analysis/useImageProcessing";
import { Header } from "./Header";
import { looks } from "./look";
import type { Routes } from "./types";

const TILE_SIZE = 162;

/** Stays until the photo has been looked at, or the user goes back. */
export function LoadingScreen({ navigation, route }: NativeStackScreenProps<Routes, "LoadingScreen">) {
  const { photo } = route.params;
  const { processImage, status } = useImageProcessing(photo);
  const { animatedColorStyle } = useColorExtractor(undefined, photo.path);
  const [fault, setFault] = useState("");
  const isOpen = useRef(true);

  async function search() {
    setFault("");
    try {
      const analysis = await processImage();
      if (!isOpen.current) return;
      navigation.replace("ResultsScreen", { ...analysis, imageUri: photo.path, photo });
    } catch (error) {
      if (!isOpen.current) return;
      console.log("The photo could not be searched with:", error);
      setFault(messageOf(error));
    }
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: one search for each visit.
  useEffect(() => {
    isOpen.current = true;
    void search();
    return () => {
      isOpen.current = false;
    };
  }, []);

  return (
    <Animated.View style={[styles.page, animatedColorStyle]}>
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Header />
      <View style={styles.middle}>
        <PhotoTile uri={photo.path} isMoving={!fault} />
        {fault ? (
          <View style={styles.texts} accessibilityLiveRegion="polite">
            <Text variant="bodyLarge" textAlign="center" style={looks.white}>
              {fault}
            </Text>
            <Button variant="primary-subdued" text="Try again" onPress={() => void search()} />
          </View>
        ) : (
          <View style={styles.texts} accessibilityLiveRegion="polite">
            <Text fontSize={14} lineHeight={20} style={looks.soft}>
              {status === "IN_QUEUE" ? "Your photo is next" : "This takes a few seconds"}
            </Text>
            <Headline text={status === "IN_QUEUE" ? "Getting ready" : "Looking at your photo"} />
          </View>
        )}
      </View>
    </Animated.View>
  );
}

function messageOf(error: unknown) {
  const text = String(error);
  if (/HTTP 429/.test(text)) return "That was a lot of photos at once. Wait a moment, then try again.";
  if (/No match found/.test(text)) return "We couldn’t make out a product. Try again, or take another photo.";
  return "Your photo couldn’t be searched with. Check your connection and try again.";
}

function PhotoTile({ uri, isMoving }: { uri: string; isMoving: boolean }) {
  const isStill = useReducedMotion();
  const rotation = useSharedValue(0);
  useEffect(() => {
    const turn = (degrees: number) => withTiming(degrees, { duration: 1600 });
    rotation.set(isMoving && !isStill ? withRepeat(withSequence(turn(-6), turn(4)), -1, true) : turn(0));
  }, [isMoving, isStill, rotation]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }));
  return (
    <Animated.View style={[styles.tile, style]}>
      <Image source={{ uri }} style={styles.photo} />
    </Animated.View>
  );
}

/** Slides in, then pulses for as long as it shows. */
function Headline({ text }: { text: string }) {
  const visibility = useSharedValue(0);
  const pulse = useSharedValue(1);
  useEffect(() => {
    visibility.set(withTiming(1, { duration: 400 }));
    const beat = (value: number) => withTiming(value, { duration: 800 });
    pulse.set(withDelay(500, withRepeat(withSequence(beat(0.2), beat(1)), -1)));
  }, [visibility, pulse]);
  const style = useAnimatedStyle(() => ({
    opacity: visibility.get() * pulse.get(),
    transform: [{ translateY: 20 * (1 - visibility.get()) }],
  }));
  return (
    <Animated.View style={style}>
      <Text fontSize={27} lineHeight={34} fontWeight="700" textAlign="center" style={looks.white}>
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Half-transparent white is read on the colour of any photo, a white one included.
  shade: { backgroundColor: "rgba(0, 0, 0, 0.82)" },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: 40, padding: 24 },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: "rgba(255, 255, 255, 0.3)",
    backgroundColor: "rgba(0, 0, 0, 0.4)",
    boxShadow: "0 12px 32px rgba(0, 0, 0, 0.4)",
    transformOrigin: "top right",
  },
  photo: { width: "100%", height: "100%", borderRadius: 15 },
  texts: { alignItems: "center", gap: 8, minHeight: 96 },
});
