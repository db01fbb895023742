import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { format } from "@/core/i18n/format";
import { renderNavigation } from "@/testing/renderNavigation";
import { getConstraintText, renderReadableDate } from "./constraintTexts";
import { DiscountCard } from "./DiscountCard";
import { DiscountOfferCard } from "./DiscountOfferCard";
import { useRezeOffers } from "./useRezeOffers";

/** Where the tests run it may be any day. */
const here = (pattern: string) => format(new Date(Date.UTC(2026, 10, 28, 23, 30)), pattern);

test.each(["2026-11-28 23:30:00 UTC", "2026-11-28T23:30:00", "2026-11-29T01:30:00+02:00"])(
  "a discount that ends at %s ends at that moment wherever the user is",
  (text) => {
    expect(renderReadableDate(text)).toBe(here("MMM d"));
    expect(getConstraintText({ type: "EXPIRY", text })).toBe(
      `Ends ${here("MMM d")} at ${here("h:mm a").toLowerCase()}`,
    );
  },
);

test("a card shows its code, and of an end that can't be read what the server says", async () => {
  await renderNavigation(
    <DiscountCard
      title="15% off"
      code="A-CODE-THAT-IS-LONG"
      constraints={[
        { type: "MINIMUM_REQUIREMENT", text: "Orders over $40" },
        { type: "EXPIRY", text: "when we say so" },
      ]}
    />,
  );
  screen.getByText("A-CODE-THAT-IS-L…");
  screen.getByText("Orders over $40");
  screen.getByText("Ends when we say so");
});

test("what a purchase earns is told with its conditions", async () => {
  const conditions = [{ type: "SHIPPING" as const, text: "Only within Canada" }];
  await renderNavigation(
    <DiscountOfferCard
      offer={{
        discount: { __typename: "OfferedDiscount", code: "X", description: "$10 off", conditions } as never,
      }}
    />,
  );
  await fireEvent.press(screen.getByText("$10 off"));
  await screen.findByText("Only within Canada");
  await fireEvent.press(screen.getByRole("button", { name: "Close the offer" }));
  await waitFor(() => expect(screen.queryByText("Only within Canada")).toBeNull());
});

function Offers() {
  const { postPurchaseOffer } = useRezeOffers("5");
  return <Text>offer {postPurchaseOffer?.discount?.code}</Text>;
}

test("a store's offer is asked for anew once an order has used it, and only then", async () => {
  const codes = ["FIRST", "SECOND"];
  let asked = 0;
  const answer = () => ({
    reze: {
      __typename: "Reze",
      id: "5",
      offers: [
        {
          __typename: "DiscountOffer",
          id: "1",
          discount: { __typename: "OfferedDiscount", code: codes[asked++], description: "", conditions: [] },
        },
      ],
    },
  });
  await renderNavigation(<Offers />, { network: { RezeOffers: answer } });
  await screen.findByText("offer FIRST");
  const order = { orderId: "9", brokerId: "5", discountCode: "FIRST" };
  await act(async () => {
    produceEventBusEvent("order_confirmed", { ...order, discountCode: "OTHER" });
    produceEventBusEvent("order_confirmed", { ...order, brokerId: "6" });
  });
  expect(asked).toBe(1);
  await act(async () => produceEventBusEvent("order_confirmed", order));
  await screen.findByText("offer SECOND");
});
