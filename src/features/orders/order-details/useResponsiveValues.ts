import { useWindowDimensions } from "react-native";
import { breakpointOf } from "@/core/breakpoints";
import { useFontScale } from "@/platform/fontScale";

/** How a line of an order is laid out on this phone, with the user's text size. */
export function useResponsiveValues() {
  const isSmallPhone = breakpointOf(useWindowDimensions().width) === "smallPhone";
  const fontScale = useFontScale();
  const isStacked = fontScale >= (isSmallPhone ? 1 : 1.2);
  return {
    /** In points. */
    imageSize: Math.trunc((isSmallPhone ? 71 : 88) * Math.max(fontScale, 1)),
    /** Beside the picture there is no room any more. */
    isTextBelowImage: fontScale >= 1.5,
    numberOfLines: isStacked ? 2 : 1,
    /** Of the buttons. */
    flexDirection: isStacked ? "column" : "row",
  } as const;
}
