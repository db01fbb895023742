import { Dimensions } from "react-native";

/** The phone that tests draw on. */
export const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
// The test renderer's own phone has very large text.
Dimensions.set({ window: { ...Dimensions.get("window"), fontScale: 1 } });
