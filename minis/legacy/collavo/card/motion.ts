import { Platform } from "react-native";
import { Easing } from "react-native-reanimated";

const isAndroid = Platform.OS === "android";

/** Of a heart that changes its colour, and of the count beside it. */
export const TURN = { duration: isAndroid ? 350 : 300, easing: Easing.bezier(0.4, 0, 0.2, 1) };
export const BUMP = isAndroid ? { damping: 15, stiffness: 90 } : { damping: 12, stiffness: 100 };
