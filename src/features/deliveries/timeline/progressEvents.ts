import { DeliveryStatus, TrackingStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { hasArrived } from "@/shop/orders/status/deliveryStatus";
import type { DeliveryTimelineFragment, TimelineEventFragment } from "./deliveryTimeline.generated";

type Carrier = NonNullable<DeliveryTimelineFragment["tracker"]>["carrierInfo"];

/** What marks an event on the line: the package itself, a place, the carrier's logo, or just a dot. */
type Marker =
  | { type: "package" }
  | { type: "pin" }
  | { type: "carrier"; carrier: NonNullable<Carrier> }
  | { type: "dot" };

export interface ProgressEvent {
  id: string;
  /** It has happened. */
  isCompleted: boolean;
  isLastItem: boolean;
  /** Where and when. */
  superText: string;
  text: string;
  marker: Marker;
}

type MaybeEvent = TimelineEventFragment | null;

/** The rows of a package's history, in the server's order. */
export function progressEvents(
  delivery: Pick<DeliveryTimelineFragment, "status" | "tracker">,
  events: readonly MaybeEvent[] | null | undefined,
): ProgressEvent[] {
  const isHere = hasArrived(delivery.status);
  const known = (events ?? []).filter(
    (event): event is TimelineEventFragment =>
      // After a mark as delivered the phone still has the history from before it.
      !!event?.__typename && !(isHere && isFuture(event)),
  );
  const isDelivered = delivery.status === DeliveryStatus.DELIVERED;
  return known.map((event, index) => ({
    id: String(index),
    isCompleted: !isFuture(event),
    isLastItem: index === known.length - 1,
    ...textsOf(event),
    marker: markerOf(known, index, isDelivered, delivery.tracker?.carrierInfo),
  }));
}

const isFuture = (event: MaybeEvent | undefined) => event?.__typename === "FutureDeliveryEvent";

function textsOf(event: TimelineEventFragment) {
  if (event.__typename === "FutureDeliveryEvent") {
    const { address1, address2, city, postalCode } = event.shippingAddress ?? {};
    return {
      superText: t("DeliveryScreen.DeliveryProgress.FutureDelivery"),
      text: [address1, address2, city, postalCode].filter(Boolean).join(", "),
    };
  }
  const place = event.carrierLocationMessage ?? event.location?.description;
  return {
    superText: [place, event.formattedHappenedAt].filter(Boolean).join(" · "),
    text: event.message ?? "",
  };
}

function markerOf(
  events: readonly TimelineEventFragment[],
  index: number,
  isDelivered: boolean,
  carrier: Carrier | undefined,
): Marker {
  const isComing = isFuture(events[0]);
  const isAlone = events.length === 1;
  // The package stands at the newest thing that has happened to it, until it has come.
  const hasPackage = isAlone
    ? !isComing && events[0]?.status !== TrackingStatus.delivered
    : isComing
      ? index === 1
      : index === 0 && !isDelivered;
  if (hasPackage) return { type: "package" };
  if (index === 0 && (isDelivered || isComing)) return { type: "pin" };
  if (carrier && index > 0 && index === events.length - 1) return { type: "carrier", carrier };
  return { type: "dot" };
}
