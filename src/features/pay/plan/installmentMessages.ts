import type { InstallmentEventEnum, InstallmentsDetailsStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { formatCard, getPaymentMethod, type PaymentMethod } from "./installmentCards";
import { formatDay, getDateKey } from "./installmentDates";
import type { InstallmentEvent } from "./installmentEvents";

/** The mark beside a message. */
export const InstallmentIconType = {
  Success: "success",
  Warning: "warning",
  /** Turns the message red too. */
  Error: "error",
  Attention: "attention",
  Upcoming: "upcoming",
} as const;
export type InstallmentIconType = (typeof InstallmentIconType)[keyof typeof InstallmentIconType];

export interface InstallmentMessage {
  /** Empty when there is nothing to say. */
  message: string;
  iconType?: InstallmentIconType;
  formattedDate?: string;
}

interface Autopay {
  autoPaymentEnabled: boolean | null | undefined;
  autopayPaymentMethod?: PaymentMethod;
}

const silence: InstallmentMessage = { message: "" };

export const autopayKey = (isEnabled: boolean | null | undefined) => (isEnabled ? "Automatic" : "Manual");

/** An event type in the keys of texts. A failed payment is a group there: the plan has a text for it too. */
export const getEventKey = (type: InstallmentEventEnum | null | undefined) =>
  type === "payment_failed" ? "payment_failed.event" : type;

/** An amount within a sentence that begins with it. */
const amountOf = ({ amount }: InstallmentEvent) =>
  formatMoneyV2(amount) || t("Pay.InstallmentEvents.anyAmount");

interface Standing extends Autopay {
  status: InstallmentsDetailsStatus | null | undefined;
  mostRelevantEvent: InstallmentEvent | undefined;
}

/** Says in one sentence where a plan stands. */
export function installmentStatusMessage({
  status,
  mostRelevantEvent: event,
  autoPaymentEnabled,
  autopayPaymentMethod,
}: Standing): InstallmentMessage {
  if (status === "settled") {
    return { message: t("Pay.InstallmentPaymentStatus.FullyPaidStatusDescription") };
  }
  if (!status || !event) return silence;
  const amount = amountOf(event);
  if (event.type === "payment_failed") {
    return {
      message: t("Pay.InstallmentEvents.payment_failed.status", { amount }),
      iconType: InstallmentIconType.Warning,
    };
  }
  const { dateKey, daysLeft, formattedDate } = getDateKey(event.date);
  if (!formattedDate || (event.type !== "invoice_due" && event.type !== "invoice_overdue")) return silence;
  const key = `${autopayKey(autoPaymentEnabled)}.${getEventKey(event.type)}.${dateKey}`;
  const message = t(`Pay.InstallmentEvents.${key}`, {
    amount,
    card: autoPaymentEnabled ? formatCard(autopayPaymentMethod) : "",
    count: daysLeft,
    date: formattedDate,
  });
  return event.type === "invoice_overdue" ? { message, iconType: InstallmentIconType.Error } : { message };
}

/** Says after a payment when the next one is due. */
export function successfulPaymentMessage(
  status: InstallmentsDetailsStatus | null | undefined,
  nextEvent: InstallmentEvent | undefined,
  isAutopayEnabled: boolean | null | undefined,
): InstallmentMessage {
  if (status === "settled") {
    return { message: t("Pay.InstallmentPaymentStatus.FullyPaidStatusDescription") };
  }
  if (nextEvent?.type !== "invoice_due") return silence;
  const { dateKey, daysLeft, formattedDate } = getDateKey(nextEvent.date, { day: "numeric", month: "long" });
  if (!formattedDate) return silence;
  const key = `${autopayKey(isAutopayEnabled)}.${getEventKey(nextEvent.type)}.${dateKey}`;
  return {
    message: t(`Pay.InstallmentPaymentSuccessful.${key}`, { count: daysLeft, date: formattedDate }),
  };
}

interface EventMessageInput extends Autopay {
  installmentEvent: InstallmentEvent;
}
type EventMessage = (input: EventMessageInput & { formattedDate: string }) => InstallmentMessage;

/** Tells by which card an event came about, and of a refund only that it is one. */
export const mapEventToSharedMessage =
  (iconType: InstallmentIconType) =>
  ({ installmentEvent: event, formattedDate }: Parameters<EventMessage>[0]): InstallmentMessage => {
    if (event.type === "purchase_refund") {
      return { formattedDate, message: t("Pay.InstallmentEvents.adjustment"), iconType };
    }
    const method = getPaymentMethod(event.paymentMethod);
    if (!method?.brand) return { ...silence, formattedDate };
    const message = t(`Pay.InstallmentEvents.${getEventKey(event.type)}`, { card: formatCard(method) });
    return { formattedDate, message, iconType };
  };

/** What has happened, without a card. */
const named =
  (iconType?: InstallmentIconType): EventMessage =>
  ({ installmentEvent: { type }, formattedDate }) => ({
    formattedDate,
    message: t(`Pay.InstallmentEvents.${getEventKey(type)}`),
    iconType,
  });

/** Never without a word: it would look like a payment that was made. */
const failed: EventMessage = (input) => {
  const iconType = InstallmentIconType.Warning;
  const told = mapEventToSharedMessage(iconType)(input);
  return told.message
    ? told
    : { ...told, message: t("Pay.InstallmentEvents.payment_failed.withoutCard"), iconType };
};

const nextDue: EventMessage = ({ installmentEvent, formattedDate, ...autopay }) => ({
  formattedDate,
  message:
    installmentEvent.isNextDue && autopay.autoPaymentEnabled
      ? t("Pay.InstallmentEvents.automatic", { card: formatCard(autopay.autopayPaymentMethod) })
      : t("Pay.InstallmentEvents.invoice_due"),
  iconType: InstallmentIconType.Upcoming,
});

const { Success, Attention, Upcoming } = InstallmentIconType;

const eventMessages: Record<InstallmentEventEnum, EventMessage> = {
  charge_off: named(InstallmentIconType.Error),
  chargeback_closed: named(),
  chargeback_open: named(Attention),
  chargeback_overturned: named(),
  invoice_due: nextDue,
  invoice_overdue: named(InstallmentIconType.Error),
  payment_failed: failed,
  payment_paid: mapEventToSharedMessage(Success),
  payment_processing: mapEventToSharedMessage(Upcoming),
  purchase_processed: named(),
  purchase_processing: named(Upcoming),
  purchase_refund: mapEventToSharedMessage(Success),
  purchase_reimbursement: named(Success),
  purchase_reversal: named(),
  refund_failed: named(Attention),
};

/** What the timeline says of an event. Only its date for one that the app doesn't know yet. */
export function installmentEventToMessage(input: EventMessageInput): InstallmentMessage {
  const { type, date } = input.installmentEvent;
  const formattedDate = formatDay(date, { dateStyle: "long" });
  const toMessage = type ? eventMessages[type] : undefined;
  return toMessage?.({ ...input, formattedDate }) ?? { ...silence, formattedDate };
}
