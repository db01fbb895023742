import { memo, type ReactNode } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import type { EntityType } from "@/analytics/vocabulary";
import { useFeedSectionContext } from "@/features/feed/legacy/sectionContext";

/** In milliseconds. */
const VIEW_TIME = 2000;

interface Props {
  entityId: string;
  entityType: EntityType;
  prefetchData: (entityId: string) => void;
  children: ReactNode;
}

/** Loads ahead what opens with a press, once the user has looked at it for a while. */
export const PrefetchContainer = memo(function PrefetchContainer({
  entityId,
  entityType,
  prefetchData,
  children,
}: Props) {
  const { generateTrackingId } = useFeedSectionContext();
  return (
    <TrackingPixel
      id={generateTrackingId({ entityId, entityType, prefetch: true })}
      minimumViewTime={VIEW_TIME}
      eventData={entityId}
      onImpression={prefetchData}
    >
      {children}
    </TrackingPixel>
  );
});
