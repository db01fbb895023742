import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { EntityType } from "@/analytics/vocabulary";
import { useFeedTracking as useLegacyFeedTracking } from "@/features/feed/legacy/tracking";
import type { FeedCardProps } from "@/features/feed/registry";
import { ShoppingEventCard } from "@/features/shopping-event/ShoppingEventCard";

type Props = Pick<FeedCardProps<"ShoppingEventCard">, "item" | "width" | "index">;

/** A shopping event in the feed. */
export function FeedShoppingEventCard({ item: { shoppingEvent }, width, index }: Props) {
  const { entityViewed, entityPressed } = useLegacyFeedTracking();
  if (!shoppingEvent) return null;

  const entity = { entityId: shoppingEvent.handle, entityType: EntityType.ShoppingEventCard };
  return (
    <TrackingPixel
      id={shoppingEvent.handle}
      onImpression={() => entityViewed({ ...entity, xPos: index, yPos: 0 })}
    >
      <ShoppingEventCard
        shoppingEvent={shoppingEvent}
        cardWidth={width}
        // Presses have always been counted at the first place.
        onPress={() => entityPressed({ ...entity, xPos: 0 })}
      />
    </TrackingPixel>
  );
}
