import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { HEADER_HEIGHT } from "@/shared/components/layout/metrics";

interface Headers {
  promotionsScreenHeaderEnabled: ReadonlySignal<boolean>;
  shoppingEventBannerEnabled: boolean;
}

/** Where the feed and its refresh spinner begin under the headers that float over it, in points. */
export function useFeedHeaderOffset({ promotionsScreenHeaderEnabled, shoppingEventBannerEnabled }: Headers) {
  const { top } = useSafeAreaInsets();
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
