import { AccessibilityInfo, PixelRatio } from "react-native";
import type { AccessibilityInformation } from "./accessibility";

export type { AccessibilityInformation };

const matches = (query: string) => window.matchMedia(query).matches;

/** As far as a browser tells a page; it keeps a screen reader to itself. */
export async function getAccessibilityInformation(): Promise<AccessibilityInformation> {
  return {
    textToSpeechEnabled: false,
    reduceMotionEnabled: await AccessibilityInfo.isReduceMotionEnabled(),
    reduceTransparencyEnabled: matches("(prefers-reduced-transparency: reduce)"),
    fontScale: PixelRatio.getFontScale(),
    invertColorsEnabled: matches("(inverted-colors: inverted)"),
    boldTextEnabled: false,
    grayscaleEnabled: false,
  };
}
