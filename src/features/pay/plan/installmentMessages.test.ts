import {
  InstallmentEventEnum,
  type InstallmentsDetailsStatus,
  type PaymentCardInstallmentsNotSupportedReason,
} from "@app/schema";
import "@/app/texts";
import { getInstallmentsUnsupportedPaymentCardMessage } from "./installmentCards";
import { getMostRelevantEvent, type InstallmentEvent } from "./installmentEvents";
import {
  installmentEventToMessage,
  installmentStatusMessage,
  successfulPaymentMessage,
} from "./installmentMessages";

const visa = { __typename: "PaymentCard", brand: "visa", lastDigits: "4242" } as const;

const event = (type: InstallmentEventEnum, date: string, rest?: Partial<InstallmentEvent>) =>
  ({
    __typename: "InstallmentEvent",
    type,
    date,
    amount: { __typename: "MoneyV2", amount: "25", currencyCode: "USD" },
    isNextDue: false,
    paymentMethod: null,
    ...rest,
  }) satisfies InstallmentEvent;

// The phone's own day begins at another time than the server's: tests run in their own zone.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 10, 12) }));

test.each<[string, InstallmentEventEnum, string, boolean, object]>([
  ["today", "invoice_due", "2026-05-10T23:30:00-07:00", false, { message: "$25.00 is due today" }],
  [
    "tomorrow, by itself",
    "invoice_due",
    "2026-05-11T00:30:00+09:00",
    true,
    { message: "$25.00 will be paid tomorrow with Visa ending in 4242" },
  ],
  ["in a week", "invoice_due", "2026-05-17", false, { message: "$25.00 is due in 7 days" }],
  // Late in the evening where it was written, and on that day for everybody.
  ["later", "invoice_due", "2026-05-18T23:30:00-11:00", false, { message: "$25.00 is due on May 18" }],
  [
    "yesterday",
    "invoice_overdue",
    "2026-05-09",
    true,
    { message: "$25.00 is overdue since yesterday", iconType: "error" },
  ],
  [
    "long ago",
    "invoice_overdue",
    "2026-05-07",
    false,
    { message: "$25.00 is overdue since May 7", iconType: "error" },
  ],
  ["never", "invoice_due", "", false, { message: "" }],
  ["paid", "payment_paid", "2026-05-07", false, { message: "" }],
])("where a plan stands: %s", (_, type, date, autoPaymentEnabled, expected) => {
  const mostRelevantEvent = event(type, date);
  const standing = { mostRelevantEvent, autoPaymentEnabled, autopayPaymentMethod: visa };
  expect(installmentStatusMessage({ status: "due", ...standing })).toEqual(expected);
  expect(installmentStatusMessage({ status: "settled", ...standing }).message).toBe("All paid. Thank you!");
  expect(installmentStatusMessage({ status: null, ...standing }).message).toBe("");
});

test("every text that is put together from parts exists", () => {
  // A missing one would be guessed from its key, in small letters and without the amount.
  for (const autoPaymentEnabled of [true, false]) {
    for (const day of ["08", "09", "10", "11", "14", "30"]) {
      for (const type of ["invoice_due", "invoice_overdue"] as const) {
        const mostRelevantEvent = event(type, `2026-05-${day}`);
        const standing = {
          status: "due" as InstallmentsDetailsStatus,
          mostRelevantEvent,
          autoPaymentEnabled,
        };
        expect(installmentStatusMessage(standing).message).toMatch(/^\$25\.00 /);
      }
      const next = event("invoice_due", `2026-05-${day}`);
      expect(successfulPaymentMessage("due", next, autoPaymentEnabled).message).toMatch(
        /^Your next payment /,
      );
    }
  }
  for (const type of Object.values(InstallmentEventEnum)) {
    const installmentEvent = event(type, "2026-05-10", { paymentMethod: visa });
    const { message, formattedDate } = installmentEventToMessage({
      installmentEvent,
      autoPaymentEnabled: false,
    });
    expect(message).toMatch(/^[A-Z]/);
    expect(formattedDate).toBe("May 10, 2026");
  }
});

test("a payment without a card has its date alone, unless it failed", () => {
  const said = (type: InstallmentEventEnum) =>
    installmentEventToMessage({ installmentEvent: event(type, "2026-05-10"), autoPaymentEnabled: false });
  expect(said("payment_paid")).toEqual({ message: "", formattedDate: "May 10, 2026" });
  expect(said("payment_failed")).toMatchObject({ message: "Payment failed", iconType: "warning" });
});

test("an event that the app doesn't know has its date", () => {
  const installmentEvent = event("invented" as InstallmentEventEnum, "2026-05-10");
  expect(installmentEventToMessage({ installmentEvent, autoPaymentEnabled: false })).toEqual({
    message: "",
    formattedDate: "May 10, 2026",
  });
});

test("a plan's state is told by a debt, then by a payment that has just failed, then by what is due next", () => {
  const paid = event("payment_paid", "2026-04-01");
  const failed = event("payment_failed", "2026-05-09");
  const due = event("invoice_due", "2026-05-20", { isNextDue: true });
  const later = event("invoice_due", "2026-06-20");
  const overdue = [event("invoice_overdue", "2026-05-01"), event("invoice_overdue", "2026-04-20")];
  expect(getMostRelevantEvent([paid, ...overdue, failed, due])).toBe(overdue[1]);
  expect(getMostRelevantEvent([later, due, failed, paid])).toBe(failed);
  expect(getMostRelevantEvent([failed, event("payment_paid", "2026-05-10"), later, due])).toBe(due);
  expect(getMostRelevantEvent([paid])).toBeUndefined();
});

test.each<[(PaymentCardInstallmentsNotSupportedReason | null)[], string, string]>([
  [
    ["CHASE_CREDIT_CARD", null, "CHASE_CREDIT_CARD"],
    "CA",
    "Chase credit cards can’t pay installments. Use another Canadian card.",
  ],
  [
    ["CHASE_CREDIT_CARD", "PREPAID_DEBIT_CARD"],
    "GB",
    "Some cards can’t pay installments. Use a UK debit or credit card.",
  ],
  [[], "FR", "Some cards can’t pay installments. Use a FR debit or credit card."],
])("cards refused for %j", (reasons, country, note) => {
  const cards = reasons.map((reason) => ({ installmentsNotSupportedReason: reason }));
  expect(getInstallmentsUnsupportedPaymentCardMessage(cards, false, country)).toBe(note);
});
