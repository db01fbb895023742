import { useEffect, useState } from "react";
import { SetSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { isRecentlyUpdated } from "@/features/orders/tracker-map/trackerSelectors";

interface Arrival {
  deliveryId: string;
  delivered: boolean;
  deliveredAt: string | null | undefined;
}

const NOTHING_SEEN = new Set<string>();

/** Whether to celebrate a package: on the first look at it after it has come. */
export function useShouldShowConfetti({ deliveryId, delivered, deliveredAt }: Arrival) {
  const [seen, setSeen] = usePersistedState("seenTrackers", {
    defaultValue: NOTHING_SEEN,
    serializer: SetSerializer,
  });
  const [isEnabled] = usePersistedState("confettiEnabled", { defaultValue: true });
  const [, countForRating] = usePersistedState("confettiSeenSinceLastRating", { defaultValue: 0 });
  // The first decision holds: marked as seen, the package would stop its own confetti.
  const [isDue, setDue] = useState(false);

  useEffect(() => {
    if (isDue || !seen || seen.has(deliveryId) || !delivered || !isRecentlyUpdated(deliveredAt)) return;
    setDue(true);
    setSeen((ids) => new Set(ids).add(deliveryId));
    countForRating((count) => (count ?? 0) + 1);
  }, [isDue, seen, deliveryId, delivered, deliveredAt, setSeen, countForRating]);
  return { showsConfetti: isDue && isEnabled === true };
}
