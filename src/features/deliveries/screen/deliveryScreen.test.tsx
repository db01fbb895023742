import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { subDays } from "date-fns/subDays";
import { getPersistedState, setPersistedState } from "@/core/storage/persistedState";
import { SetSerializer } from "@/core/storage/serializers";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { renderScreen } from "@/testing/renderScreen";
import { DeliveryScreenEligiblePromise } from "./DeliveryScreenEligiblePromise";
import type { DeliveryPromiseFragment } from "./delivery.generated";
import { getDeliverySupportsBetterPickups } from "./getDeliverySupportsBetterPickups";
import { onProductsReport } from "./onProductsReport";
import { useShouldShowConfetti } from "./useShouldShowConfetti";

const promise = (status: string, amount: string | null) => ({
  __typename: "BrandedPromise",
  id: status,
  handle: "TOVO_PROMISE",
  status,
  maximumEstimatedDeliveryTime: "2024-03-05T12:00:00",
  eligibleAmount: amount && { __typename: "MoneyV2", amount, currencyCode: "USD" },
});
const packageWith = (...brandedPromises: object[]) =>
  ({ order: { id: "1", reze: { id: "7" }, brandedPromises } }) as unknown as DeliveryPromiseFragment;

test("the claim for a late package can be opened on its page, also where its worth isn't known yet", async () => {
  const { unmount } = await renderScreen(
    <DeliveryScreenEligiblePromise delivery={packageWith(promise("ELIGIBLE", "5.00"))} />,
  );
  await fireEvent.press(screen.getByText("Late? Claim $5.00 in Tovo Cash"));
  await screen.findByText("Our promise");
  await unmount();
  await renderScreen(<DeliveryScreenEligiblePromise delivery={packageWith(promise("ELIGIBLE", null))} />);
  await fireEvent.press(screen.getByText("Promised for Mar 5"));
  await screen.findByText("Our promise");
});

test("nothing is offered once it was paid out", async () => {
  await renderScreen(<DeliveryScreenEligiblePromise delivery={packageWith(promise("REDEEMED", "5.00"))} />);
  expect(screen.queryByText(/Mar 5|Claim/)).toBeNull();
});

const pickup = {
  deliveryMethodType: "PICK_UP",
  status: "READY_FOR_PICK_UP",
  order: { id: "1" },
  pickupLocation: { name: "Dock Street", address: "210 Dock Street" },
} as const;

test.each([
  ["a known store", true, pickup, true],
  ["a known store, while that is switched off", false, pickup, false],
  ["a parcel shop", true, { ...pickup, deliveryMethodType: "PICKUP_POINT" }, false],
  ["a store without an address", true, { ...pickup, pickupLocation: { name: "Dock", address: "" } }, false],
] as const)("whether the page leads to %s", (_, isOn, delivery, leads) => {
  expect(getDeliverySupportsBetterPickups(isOn, delivery as never)).toBe(leads);
});

test("products are reported of an order, and not of a package without one", () => {
  const report = jest.fn();
  onProductsReport(report, { orderId: undefined, products: [{}] });
  expect(report).not.toHaveBeenCalled();
  onProductsReport(report, { orderId: "1" });
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ elementId: "1", elementValue: 0 }));
});

const Celebration = ({ days }: { days: number }) => {
  const deliveredAt = subDays(new Date(), days).toISOString();
  const { showsConfetti } = useShouldShowConfetti({ deliveryId: "9", delivered: true, deliveredAt });
  return showsConfetti ? <Text>Hurray</Text> : <Text>Quiet</Text>;
};

test.each([
  ["of yesterday is celebrated", 1, true, "Hurray", 1],
  ["of the day before isn't", 2, true, "Quiet", 0],
  ["counts as celebrated without confetti", 0, false, "Quiet", 1],
])("a package %s", async (_, days, isOn, sight, counted) => {
  setPersistedState("seenTrackers", null, SetSerializer);
  setPersistedState("confettiSeenSinceLastRating", null);
  setPersistedState("confettiEnabled", isOn);
  const count = async () => (await getPersistedState("confettiSeenSinceLastRating")) ?? 0;
  const { unmount } = await renderApp(<Celebration days={days} />);
  await screen.findByText(sight);
  await waitFor(async () => expect(await count()).toBe(counted));
  await unmount();
  await renderApp(<Celebration days={days} />);
  screen.getByText("Quiet");
  expect(await count()).toBe(counted);
});
