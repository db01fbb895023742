import { DeliveryStatus, DeliveryTimeService } from "@app/schema";
import { screen } from "@testing-library/react-native";
import { renderScreen } from "@/testing/renderScreen";
import { DeliveryCarrierCard } from "./DeliveryCarrierCard";
import type { DeliveryCarrierFragment } from "./deliveryCarrier.generated";
import { PickupInStoreCard } from "./PickupInStoreCard";

const carrierInfo = { id: "nw", name: "Northwind", imageUrl: null, brandTheme: null };
const draw = (Card: typeof DeliveryCarrierCard, delivery: object) =>
  renderScreen(<Card delivery={{ id: "9", ...delivery } as DeliveryCarrierFragment} />, { network: {} });

test.each([
  ["without a number, but with a carrier", { trackingCode: null, carrierInfo }, true],
  ["with an empty number", { trackingCode: "", carrierInfo }, false],
  ["without both", { trackingCode: null, carrierInfo: null }, false],
])("a carrier's card %s", async (_, tracker, isShown) => {
  await draw(DeliveryCarrierCard, { tracker });
  expect(!!screen.queryByTestId("DeliveryCarrierCard")).toBe(isShown);
});

test("a carrier's service and pages show as far as they are known", async () => {
  await draw(DeliveryCarrierCard, {
    mailClass: "Overnight",
    timeService: DeliveryTimeService.MORNING,
    tracker: { trackingCode: "NW1", carrierInfo },
    carrierActions: [
      { id: "a", href: "https://carrier.test", label: "Leave it with a neighbour" },
      { id: "b", href: "https://carrier.test", label: null },
    ],
  });
  screen.getByText("Overnight");
  screen.getByText("Morning");
  expect(screen.getAllByTestId(/^DeliveryCarrierAction-/)).toHaveLength(1);
});

test.each([DeliveryStatus.PICKED_UP, DeliveryStatus.DELIVERED])(
  "the code for the counter goes once the order was picked up: %s",
  async (status) => {
    const pickup = { pickupLocation: { name: "Dock Street" }, order: { id: "1", corvaneOrderId: "71" } };
    const { unmount } = await draw(PickupInStoreCard, {
      ...pickup,
      status: DeliveryStatus.READY_FOR_PICK_UP,
    });
    screen.getByRole("image", { name: "QR code to show at the counter" });
    await unmount();
    await draw(PickupInStoreCard, { ...pickup, status });
    screen.getByText("Dock Street");
    expect(screen.queryByRole("image")).toBeNull();
  },
);
