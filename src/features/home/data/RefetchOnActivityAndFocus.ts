import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import type { SharedValue } from "react-native-reanimated";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { useOnAppStateChange } from "@/platform/appState";
import { keyValueStore } from "@/platform/keyValueStore";

const FRESH_FOR = 5 * 60_000;

interface Props {
  /** Asks for the whole home feed. */
  refetch: () => unknown;
  scrollOffset: SharedValue<number>;
}

/** Renews the home feed for users who come back to the app after a while, unless they are in the midst of it. */
export function RefetchOnActivityAndFocus({ refetch, scrollOffset }: Props) {
  const isFocused = useIsFocused();
  const [hasReturned, setHasReturned] = useState(false);
  useOnAppStateChange((state, previous) => {
    if (state === "active" && previous === "background") setHasReturned(true);
  });

  const { send } = useActions(() => ({
    async refetchIfStale() {
      const lastFetched = await keyValueStore.getItem(ASYNC_STORAGE_KEYS.homeFeedLastFetched);
      const isFresh = Date.now() - Number(lastFetched ?? 0) <= FRESH_FOR;
      if (isFresh || scrollOffset.get() > 0) return;
      refetch();
      increment(AcceptedMetric.HomeFeedRefetchOnActivityAndFocus);
    },
  }));
  useEffect(() => {
    if (!hasReturned || !isFocused) return;
    setHasReturned(false);
    safeFireAndForget(send.refetchIfStale);
  }, [hasReturned, isFocused, send]);
  return null;
}
