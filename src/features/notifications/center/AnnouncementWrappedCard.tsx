import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { ContentNode } from "@/features/feed/types";
import { useURISchemeRouter } from "@/features/feed/useURISchemeRouter";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { AnnouncementLineItem } from "./AnnouncementLineItem";

/** An announcement with its reports, which tell of the feed and the section around it. */
export function AnnouncementWrappedCard({ item }: { item: ContentNode<"AnnouncementCard"> }) {
  const { entityViewed, entityPressed } = useFeedTracking();
  const deepLinksRouter = useURISchemeRouter();
  const openInAppLink = useOpenInAppLink();
  const entity = { entityId: item.id, entityType: EntityType.Announcement };
  return (
    <TrackingPixel
      id={JSON.stringify(entity)}
      eventData={{ item, ...entity }}
      onImpression={(seen) => entityViewed(seen)}
    >
      <AnnouncementLineItem
        item={item}
        deepLinksRouter={deepLinksRouter}
        openInAppLink={openInAppLink}
        onPress={() => entityPressed({ item, ...entity, entityId: `${item.id}_press` })}
      />
    </TrackingPixel>
  );
}
