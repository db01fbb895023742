import type { TrackingStatus } from "@app/schema";

/** What a carrier can say of a package on its way. */
export const TrackingEventStatus = {
  unknown: "unknown",
  pending: "pending",
  preTransit: "pre_transit",
  inTransit: "in_transit",
  outForDelivery: "out_for_delivery",
  returnToSender: "return_to_sender",
  carrierHandover: "carrier_handover",
  buyerActionRequired: "buyer_action_required",
  delayed: "delayed",
  delivered: "delivered",
  failure: "failure",
  expired: "expired",
  cancelled: "cancelled",
  attemptedDelivery: "attempted_delivery",
} as const;
export type TrackingEventStatus = (typeof TrackingEventStatus)[keyof typeof TrackingEventStatus];

/** Nothing for what only a store says, such as that the package is ready for pickup, and for what is newer. */
export const trackingEventStatus = (status: TrackingStatus | null | undefined) =>
  Object.values(TrackingEventStatus).find((known) => known === status);
