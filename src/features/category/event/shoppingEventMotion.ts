import { Easing } from "react-native-reanimated";

/** Of what comes to the top of a shopping event's page. */
export const MOVE = { duration: 160, easing: Easing.out(Easing.cubic) };
