import { Platform } from "react-native";

/** Cuts off what lies outside. A browser scrolls what is merely hidden, to show what has the focus. */
export const clipped = Platform.OS === "web" ? ("clip" as "hidden") : "hidden";
