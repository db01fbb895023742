import { RefreshControl } from "react-native";
import type { PullToRefreshProps } from "./types";
import { usePulledRefresh } from "./usePulledRefresh";

/** The list's `refreshControl`. */
export const PullToRefresh = ({ color, topOffset, ...control }: PullToRefreshProps) => (
  // The list adds props of its own, and on Android its content.
  <RefreshControl
    {...control}
    {...usePulledRefresh(control)}
    tintColor={color}
    colors={color ? [color] : undefined}
    progressViewOffset={topOffset}
  />
);
