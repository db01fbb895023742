import type { InstallmentsEventFragment } from "./installmentsPlan.generated";

export type InstallmentEvent = InstallmentsEventFragment;
type Events = readonly InstallmentEvent[] | null | undefined;

const timeOf = ({ date }: InstallmentEvent) => Date.parse(date ?? "") || 0;
const byDate = (a: InstallmentEvent, b: InstallmentEvent) => timeOf(a) - timeOf(b);

/** What the plan's state is told by: the oldest debt, else a payment that has just failed, else what is due next. */
export function getMostRelevantEvent(events: Events): InstallmentEvent | undefined {
  const sorted = [...(events ?? [])].sort(byDate);
  const overdue = sorted.find(({ type }) => type === "invoice_overdue");
  if (overdue) return overdue;
  const last = sorted.findLast(({ type }) => type !== "invoice_due");
  if (last?.type === "payment_failed") return last;
  const due = sorted.filter(({ type }) => type === "invoice_due");
  return due.find(({ isNextDue }) => isNextDue) ?? due[0];
}

/** Whether the user can pay it now. */
export const getShouldPayEvent = ({ isNextDue, type }: InstallmentEvent) =>
  !!isNextDue || type === "invoice_overdue";

/** With the next payment the plan is settled. */
export const isFinalPayment = (events: Events) =>
  events?.filter(({ type }) => type === "invoice_due" || type === "invoice_overdue").length === 1;
