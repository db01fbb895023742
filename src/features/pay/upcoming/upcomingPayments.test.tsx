import { fireEvent, screen } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import { UpcomingPaymentsSection } from "./UpcomingPaymentsSection";
import { getOrderLabelStatus, getUpcomingPaymentStatusLine } from "./upcomingPayment";

const HOUR = 3_600_000;
const subject = (rest = {}) => ({
  __typename: "PayInstallmentsOrderSummary" as const,
  status: "due" as const,
  nextDueDate: null,
  nextDueAmount: null,
  autopayEnabled: false,
  paymentProgress: "0",
  creditCardBrand: null,
  creditCardLastDigits: null,
  currentInstallment: null,
  totalInstallments: null,
  ...rest,
});

test.each([
  [{ status: "overdue" }, -30, "Overdue", "overdue"],
  [{}, 6 * 24 + 1, "Due in 6 days", "upcoming"],
  [{}, 6 * 24 - 1, "Due in 6 days", "due"],
  [{ autopayEnabled: true }, 24, "Autopay tomorrow", "due"],
  [{}, 20 * 24, "Due on May 30", "upcoming"],
  [{}, undefined, "Due", "due"],
  [{ status: "pending_payment" }, 24, "Payment on its way", "due"],
  [{ status: "invented" }, 24, "", "due"],
])("a payment %j that is due in %s hours", (rest, hours, line, label) => {
  jest.useFakeTimers({ now: new Date(2026, 4, 10, 12) });
  const nextDueDate = hours === undefined ? null : new Date(Date.now() + hours * HOUR).toISOString();
  const payment = subject({ ...rest, nextDueDate });
  expect(getUpcomingPaymentStatusLine(payment)).toBe(line);
  expect(getOrderLabelStatus(payment)).toBe(label);
  jest.useRealTimers();
});

const payment = (id: string) => ({
  __typename: "PayRecurringOrder",
  id,
  reze: { __typename: "Reze", id, name: `Store ${id}` },
  subject: subject({ creditCardBrand: "visa", creditCardLastDigits: "4242" }),
});

const show = (network: object) =>
  renderNavigation(<UpcomingPaymentsSection />, {
    network: {
      PayUserStatus: { payUserStatus: { __typename: "PayUserStatus", status: "confirmed" } },
      PayUserInfo: { payUserInfo: { hasInstallments: true } },
      ...network,
    },
  });

test("the orders tab shows two payments, and the way to the others", async () => {
  const payUpcomingInstallmentsOrders = [
    { __typename: "PayRecurringOrder", id: "0", subject: { __typename: "PaySubscription" } },
    ...["1", "2", "3"].map(payment),
  ];
  await show({ ImportantUpcomingPayments: { payUpcomingInstallmentsOrders } });
  expect(await screen.findByText("Store 2")).toBeOnTheScreen();
  expect(screen.queryByText("Store 3")).toBeNull();
  expect(screen.getByText("View all")).toBeOnTheScreen();
});

test("after a failure another try asks for all that is missing", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const info = jest
    .fn()
    .mockReturnValueOnce(new Error("Down"))
    .mockReturnValue({ payUserInfo: { hasInstallments: true } });
  await show({
    PayUserInfo: info,
    ImportantUpcomingPayments: { payUpcomingInstallmentsOrders: [payment("1")] },
  });
  await fireEvent.press(await screen.findByRole("button", { name: "Try again" }));
  expect(await screen.findByText("Store 1")).toBeOnTheScreen();
});
