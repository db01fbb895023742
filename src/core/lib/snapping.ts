import { Platform, type ViewStyle } from "react-native";

// The browser's lists don't know `snapToInterval`, but its style sheets do the same.
const isBrowser = Platform.OS === "web";

interface Snapping {
  /** From the start of one card to that of the next, in points. */
  interval?: number;
  /** Before the first card. */
  margin: number;
}

/** For a horizontal list: scrolling stops at the start of a card. Each card also takes the style `snapTarget`. */
export const snapping = ({ interval, margin }: Snapping) =>
  ({
    snapToInterval: interval,
    snapToAlignment: "start",
    decelerationRate: "fast",
    style: isBrowser
      ? ({ scrollSnapType: "x mandatory", scrollPaddingLeft: margin } as ViewStyle)
      : undefined,
  }) as const;

export const snapTarget = isBrowser ? ({ scrollSnapAlign: "start" } as ViewStyle) : undefined;
