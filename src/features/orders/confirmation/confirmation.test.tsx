import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { renderNavigation } from "@/testing/renderNavigation";
import { PriceDetails } from "./PriceDetails";

const usd = (amount: string) => ({ __typename: "MoneyV2" as const, amount, currencyCode: "USD" });
const card = {
  __typename: "OrderPayment" as const,
  id: "p1",
  paymentMethod: "payment_card" as const,
  paymentMethodName: "Visa",
  paymentAmount: usd("40.00"),
  details: { __typename: "PaymentCard" as const, brand: null, lastDigits: "4242" },
};
const cash = {
  ...card,
  id: "p2",
  paymentMethod: "tovo_cash" as const,
  paymentAmount: usd("5.00"),
  details: null,
};
const redemption = { __typename: "TovoCashRedemption" as const, id: "r", sourceAmount: usd("5.00") };

test.each([
  ["a card", [card], [], ["$40.00", "$40.00"]],
  ["a card and cash, raised by an offer or not", [card, cash], [redemption], ["$45.00", "$40.00", "$5.00"]],
  [
    "a card, where cash could have been used",
    [card, cash],
    [{ ...redemption, sourceAmount: usd("0.0") }],
    ["$40.00", "$40.00"],
  ],
] as const)("the payments by %s add up to the total", async (_case, orderPayments, redemptions, shown) => {
  await renderApp(
    <PriceDetails
      isLoading={false}
      payment={{
        totalPriceAfterOfferApplied: usd(shown[0].slice(1)),
        orderPayments: [...orderPayments],
        tovoCashRedemptions: redemptions.map((each) => ({
          ...each,
          redemptionType: "TOVO_CASH_OFFER" as const,
        })),
      }}
    />,
  );
  const prices = screen.getAllByTestId("order-pricing-container-price");
  expect(prices.map(({ children }) => children.join(""))).toEqual(shown);
});

test("an order that can't be shown is asked for again", async () => {
  const order = {
    __typename: "Order",
    id: "o",
    orderNumber: "#1001",
    loading: false,
    totalPriceAfterOfferApplied: usd("40.00"),
  };
  const answers = [new Error("Too busy"), { order }];
  const { navigation } = await renderNavigation(undefined, {
    network: { ConfirmedOrderDetails: () => answers.shift() },
  });
  const params = { orderId: "o", brokerId: "7", rezeName: "Boots & Co" };
  await act(async () =>
    navigation.navigate("App", { screen: "Orders", params: { screen: "OrderConfirmation", params } }),
  );
  screen.getByText("Thanks for your order");
  await fireEvent.press(await screen.findByRole("button", { name: "Try to load this again" }));
  await screen.findByText("Order #1001");
  screen.getByText("$40.00");
});
