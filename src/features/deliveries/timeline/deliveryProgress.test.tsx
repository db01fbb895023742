import { DeliveryStatus } from "@app/schema";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { cache } from "@/network/cache/cache";
import { renderScreen } from "@/testing/renderScreen";
import { DeliveryProgressCard } from "./DeliveryProgressCard";
import { type DeliveryTimelineFragment, DeliveryTimelineFragmentDoc } from "./deliveryTimeline.generated";

const event = (message: string) => ({
  __typename: "TrackingEvent",
  message,
  formattedHappenedAt: "Mon 9:14",
  carrierLocationMessage: null,
  location: null,
  status: null,
});
const packageWith = (...messages: string[]) =>
  ({
    __typename: "Delivery",
    id: "9",
    status: DeliveryStatus.IN_TRANSIT,
    deliveryMethodType: null,
    summaryEvents: [event("Sent")],
    events: { __typename: "DeliveryEventConnection", nodes: messages.map(event) },
    tracker: null,
  }) as unknown as DeliveryTimelineFragment;
const learn = (data: DeliveryTimelineFragment) =>
  cache.writeFragment({ fragment: DeliveryTimelineFragmentDoc, fragmentName: "DeliveryTimeline", data });

test("the whole journey hears of what happens while it is open", async () => {
  const known = packageWith("Sent", "Packed");
  learn(known);
  await renderScreen(<DeliveryProgressCard delivery={known} />, { network: {} });
  await fireEvent.press(screen.getByRole("button", { name: "See everything" }));
  await screen.findByText("Packed");
  await act(async () => void learn(packageWith("At your door", "Sent", "Packed")));
  await screen.findByText("At your door");
});
