import { Easing } from "react-native-reanimated";

/** Milliseconds. */
export const DEFAULT_TOAST_DURATION = 2000;
/** For long texts, such as the server's own. */
export const LONG_TOAST_DURATION = 4000;
export const CTA_TOAST_DURATION = 4000;

export const TOAST_TIMING_CONFIG = { duration: 600, easing: Easing.out(Easing.exp) };
