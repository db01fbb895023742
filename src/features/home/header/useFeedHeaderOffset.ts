import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";

interface Headers {
  promotionsScreenHeaderEnabled: ReadonlySignal<boolean>;
  shoppingEventBannerEnabled: boolean;
}

/** What the header keeps free above itself where the screen has no inset of its own. */
export const MIN_TOP_INSET = 24;

/** Where the feed and its refresh spinner begin under the headers that float over it, in points. */
export function useFeedHeaderOffset({ promotionsScreenHeaderEnabled, shoppingEventBannerEnabled }: Headers) {
  const insets = useSafeAreaInsets();
  const top = Math.max(MIN_TOP_INSET, insets.top);
  const offsets = () => {
    if (promotionsScreenHeaderEnabled.value) return [HEADER_HEIGHT + 24, HEADER_HEIGHT] as const;
    return shoppingEventBannerEnabled
      ? ([HEADER_HEIGHT, HEADER_HEIGHT + top + 48] as const)
      : ([HEADER_HEIGHT + top, HEADER_HEIGHT + top] as const);
  };
  return {
    containerTopPadding: useComputed(() => offsets()[0]),
    spinnerTopOffset: useComputed(() => offsets()[1]),
  };
}
