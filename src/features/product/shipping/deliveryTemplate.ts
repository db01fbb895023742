import { formatMoneyV2 } from "@/core/money";
import { formatPromisedDay } from "@/features/orders/promise/formatPromisedDay";
import { secondsToDays } from "@/features/product/reports/formatDeliveryInfo";
import type { ShippingFactsFragment } from "./shippingFacts.generated";

type Facts = Partial<ShippingFactsFragment>;

const MINUTE = 60_000;

/** All its hours, also beyond a day. */
function formatDuration(milliseconds: number) {
  const minutes = Math.floor(milliseconds / MINUTE);
  return `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
}

const timeLeft = ({ expiresAt }: Facts, now: number) => (expiresAt ? Date.parse(expiresAt) - now : undefined);

const money = (amount: Facts["cost"]) => formatMoneyV2(amount, { minimumFractionDigits: 0 });

const days = (calendarDays: number | null | undefined, seconds: number | null | undefined) =>
  String((calendarDays ?? (seconds && secondsToDays(seconds))) || "");

const placeholders = new Map<string, (facts: Facts, now: number) => string>([
  ["{countdown}", (facts, now) => formatDuration(timeLeft(facts, now) ?? Number.NaN)],
  ["{deliverycost}", ({ cost }) => money(cost)],
  ["{freedeliverythresholdamount}", ({ freeDeliveryThreshold }) => money(freeDeliveryThreshold)],
  ["{maxtransittime}", (facts) => days(facts.maxCalendarDaysToDelivery, facts.maxTransitTime)],
  ["{mintransittime}", (facts) => days(facts.minCalendarDaysToDelivery, facts.minTransitTime)],
  ["{maxdeliverydateshort}", ({ deliveryAt }) => formatPromisedDay(deliveryAt)],
]);

/** Where the control goes that tells the user's address and changes it. */
export const DESTINATION = Symbol("destination");

export type Sentence = readonly (string | typeof DESTINATION)[];

/**
 * Fills a store's sentence, such as "Get it by {maxdeliverydateshort}", with what is known of its delivery. Absent
 * where there is nothing to say, such as how long an offer lasts that has ended.
 */
export function compileDeliveryTemplate(
  template: string | null | undefined,
  facts: Facts,
  { now = Date.now(), onMissing }: { now?: number; onMissing?: (placeholder: string) => void } = {},
): Sentence | undefined {
  if (!template?.trim()) return undefined;
  const left = timeLeft(facts, now);
  if (left !== undefined && left <= 0 && /\{countdown\}/i.test(template)) return undefined;

  return template
    .split(/(\{.*?\})/)
    .filter(Boolean)
    .map((piece) => {
      const name = piece.toLowerCase();
      if (name === "{destination}") return DESTINATION;
      const fill = placeholders.get(name);
      if (!fill) return piece;
      const text = fill(facts, now);
      if (text && !text.includes("NaN")) return text;
      onMissing?.(piece.replace(/[{}]/g, ""));
      return "";
    });
}
