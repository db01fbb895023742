import "@/app/texts";
import { DeliveryStatus, TrackingStatus } from "@app/schema";
import type { TimelineEventFragment } from "./deliveryTimeline.generated";
import { progressEvents } from "./progressEvents";

const happened = (status: TrackingStatus | null = null, fields = {}) =>
  ({
    __typename: "TrackingEvent",
    message: "Moved",
    formattedHappenedAt: "Mon 9:14",
    status,
    ...fields,
  }) as unknown as TimelineEventFragment;
const coming = {
  __typename: "FutureDeliveryEvent",
  shippingAddress: { address1: "1 Main St", address2: null, city: "Springfield", postalCode: "12345" },
} as unknown as TimelineEventFragment;
const tracker = {
  __typename: "DeliveryTracker" as const,
  id: "1",
  carrierInfo: { __typename: "Carrier" as const, id: "c", name: "Pigeon", imageUrl: null },
};
const rows = (status: DeliveryStatus, ...events: (TimelineEventFragment | null)[]) =>
  progressEvents({ status, tracker }, events);

test.each([
  ["on its way", DeliveryStatus.IN_TRANSIT, [happened(), happened(), happened()], "package dot carrier"],
  [
    "expected",
    DeliveryStatus.IN_TRANSIT,
    [coming, happened(), happened(), happened()],
    "pin package dot carrier",
  ],
  ["expected, just sent", DeliveryStatus.IN_TRANSIT, [coming, happened()], "pin package"],
  ["delivered", DeliveryStatus.DELIVERED, [happened(), happened(), happened()], "pin dot carrier"],
  ["known by one event", DeliveryStatus.DELIVERED, [happened()], "package"],
  ["delivered with one event", DeliveryStatus.DELIVERED, [happened(TrackingStatus.delivered)], "pin"],
  ["only expected", DeliveryStatus.LABEL_CREATED, [coming], "pin"],
  ["marked as delivered", DeliveryStatus.DELIVERED, [coming, happened(), happened()], "pin carrier"],
])("a package that is %s", (_, status, events, markers) => {
  expect(
    rows(status, ...events)
      .map(({ marker }) => marker.type)
      .join(" "),
  ).toBe(markers);
});

test("an event says where and when, in the carrier's words first", () => {
  const texts = rows(
    DeliveryStatus.IN_TRANSIT,
    coming,
    happened(null, { carrierLocationMessage: "Depot", location: { description: "Hub" } }),
    null,
    happened(null, { carrierLocationMessage: "", location: { description: "Hub" } }),
    happened(null, { carrierLocationMessage: null, location: { description: "Hub" } }),
  );
  expect(texts.map(({ superText, text }) => `${superText}: ${text}`)).toEqual([
    "Expected delivery: 1 Main St, Springfield, 12345",
    "Depot · Mon 9:14: Moved",
    "Mon 9:14: Moved",
    "Hub · Mon 9:14: Moved",
  ]);
});
