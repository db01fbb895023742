import { mainColorOf } from "@app/minis-sdk";
import { useEffect, useRef } from "react";
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { FALLBACK_COLOR } from "./colorOf";

/** A background that takes on a picture's main colour. */
export function useColorExtractor(fallback = FALLBACK_COLOR, imageUri?: string) {
  const dominantColor = useSharedValue(fallback);
  const animatedColorStyle = useAnimatedStyle(() => ({ backgroundColor: dominantColor.get() }));

  async function getImageColors(duration = 1000) {
    if (!imageUri) return;
    try {
      dominantColor.set(withTiming(await mainColorOf(imageUri), { duration }));
    } catch (error) {
      console.log("Error extracting color:", error);
    }
  }

  const hasBegun = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first picture sets the colour by itself.
  useEffect(() => {
    if (hasBegun.current || !imageUri) return;
    hasBegun.current = true;
    void getImageColors();
  }, [imageUri]);
  return { dominantColor, animatedColorStyle, getImageColors };
}
