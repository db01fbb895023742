import { act, fireEvent, screen } from "@testing-library/react-native";
import { produceEventBusEvent } from "@/core/eventBus";
import { renderNavigation } from "@/testing/renderNavigation";

const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" });
const event = (type: string, date: string, rest = {}) => ({
  __typename: "InstallmentEvent",
  type,
  date,
  amount: usd("25.00"),
  ...rest,
});

const plan = (rest = {}) => ({
  __typename: "InstallmentsDetails",
  status: "overdue",
  financingType: "INTEREST",
  amountPaid: usd("25.00"),
  amountRemaining: usd("75.00"),
  paymentProgress: "0.25",
  apr: "12",
  totalInterest: usd("4.50"),
  disclosures: "{broken",
  timeline: {
    __typename: "InstallmentEventConnection",
    nodes: [event("invoice_overdue", "2026-05-07"), event("invoice_due", "2026-06-07", { isNextDue: true })],
  },
  ...rest,
});
const order = (installmentsDetails: object) => ({
  order: {
    __typename: "Order",
    id: "7",
    orderNumber: "#1007",
    totalPrice: usd("95.50"),
    reze: { __typename: "Reze", id: "3", name: "Moss" },
    installmentsDetails,
  },
});

async function open(answers: object[], params: object) {
  const app = await renderNavigation(undefined, {
    network: { InstallmentsPlanOfOrder: () => (answers.length > 1 ? answers.shift() : answers[0]) },
  });
  await act(async () => app.navigation.navigate("InstallmentDetails", params));
  return app;
}

test("a plan tells what is owed, on which terms, and follows a payment", async () => {
  const settled = plan({
    status: "settled",
    amountPaid: usd("100.00"),
    paymentProgress: "1",
    timeline: null,
  });
  const { navigation } = await open([order(plan()), order(settled)], { orderId: "7", showFooter: true });
  expect(await screen.findByText("$25.00 is overdue since May 7")).toBeOnTheScreen();
  expect(screen.getByText("Order #1007")).toBeOnTheScreen();
  expect(screen.getByLabelText("Remaining $75.00")).toBeOnTheScreen();
  // Interest and price together.
  expect(screen.getByText("$100.00")).toBeOnTheScreen();
  // Documents that can't be read are none.
  expect(screen.queryByText("Loan terms")).toBeNull();
  expect(screen.getByText("Make a payment")).toBeOnTheScreen();

  await act(async () => produceEventBusEvent("refetch_upcoming_payments_card", {}));
  expect(await screen.findByText("All paid. Thank you!")).toBeOnTheScreen();
  expect(screen.queryByText("Make a payment")).toBeNull();
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ orderId: "7" });
});

test.each([
  ["is lost", new Error("Down")],
  ["is an error", order({ __typename: "InstallmentsDetailsError", code: "installments_service_error" })],
])("a plan stays on the screen when the next answer %s", async (_, answer) => {
  jest.spyOn(console, "warn").mockImplementation();
  await open([order(plan()), answer], { orderId: "7" });
  await screen.findByText("$25.00 is overdue since May 7");
  await act(async () => produceEventBusEvent("refetch_upcoming_payments_card", {}));
  await expect(screen.findByTestId("query-error", {}, { timeout: 500 })).rejects.toThrow();
  expect(screen.getByText("$25.00 is overdue since May 7")).toBeOnTheScreen();
});

test("a plan that the lender doesn't give can be asked for again", async () => {
  const error = { __typename: "InstallmentsDetailsError", code: "installments_service_error" };
  await open([order(error), order(plan())], { orderId: "7" });
  expect(await screen.findByText("This plan can’t be shown right now")).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId("error-view-cta"));
  expect(await screen.findByText("$25.00 is overdue since May 7")).toBeOnTheScreen();
});
