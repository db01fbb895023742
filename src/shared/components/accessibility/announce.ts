import { AccessibilityInfo } from "react-native";

/** Lets the screen reader say a text that nothing on the screen is focused on. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
