import { useState } from "react";

interface Refresh {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Shows a refresh only to who pulled for it. One that comes by itself would lay its spinner over what they read. */
export function usePulledRefresh({ refreshing, onRefresh }: Refresh): Refresh {
  const [isPulled, setPulled] = useState(false);
  const [wasRefreshing, setWasRefreshing] = useState(refreshing);
  if (refreshing !== wasRefreshing) {
    setWasRefreshing(refreshing);
    if (!refreshing) setPulled(false);
  }
  return {
    refreshing: refreshing && isPulled,
    onRefresh() {
      setPulled(true);
      onRefresh();
    },
  };
}
