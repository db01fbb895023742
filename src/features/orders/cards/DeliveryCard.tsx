import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { CompactTrackedItemCard } from "./CompactTrackedItemCard";
import { type DeliveryInFeed, useDeliveryInFeed } from "./useDeliveryInFeed";

/** A package in one row. */
export function DeliveryCard(props: DeliveryInFeed) {
  const { pixel, open, ...texts } = useDeliveryInFeed(props);
  return (
    <TrackingPixel {...pixel}>
      <CompactTrackedItemCard {...texts} reze={props.delivery.order?.reze} onPress={open} />
    </TrackingPixel>
  );
}
