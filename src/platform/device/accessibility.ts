import { AccessibilityInfo, PixelRatio } from "react-native";

export interface AccessibilityInformation {
  textToSpeechEnabled: boolean;
  reduceMotionEnabled: boolean;
  reduceTransparencyEnabled: boolean;
  fontScale: number;
  invertColorsEnabled: boolean;
  boldTextEnabled: boolean;
  grayscaleEnabled: boolean;
}

/** How the user has set up the phone to read and hear it well. */
export async function getAccessibilityInformation(): Promise<AccessibilityInformation> {
  const [
    textToSpeechEnabled,
    reduceMotionEnabled,
    reduceTransparencyEnabled,
    invertColorsEnabled,
    boldTextEnabled,
    grayscaleEnabled,
  ] = await Promise.all([
    AccessibilityInfo.isScreenReaderEnabled(),
    AccessibilityInfo.isReduceMotionEnabled(),
    AccessibilityInfo.isReduceTransparencyEnabled(),
    AccessibilityInfo.isInvertColorsEnabled(),
    AccessibilityInfo.isBoldTextEnabled(),
    AccessibilityInfo.isGrayscaleEnabled(),
  ]);
  return {
    textToSpeechEnabled,
    reduceMotionEnabled,
    reduceTransparencyEnabled,
    fontScale: PixelRatio.getFontScale(),
    invertColorsEnabled,
    boldTextEnabled,
    grayscaleEnabled,
  };
}
