import { parseValue } from "@/core/money";
import type { ShippingFactsFragment } from "./shippingFacts.generated";

type Facts = Pick<ShippingFactsFragment, "cost" | "deliveryAt" | "brandedPromise">;

/** Products write the promise's handle otherwise than orders. */
export const hasTovoPromiseBrand = ({ brandedPromise }: Pick<Facts, "brandedPromise">) =>
  brandedPromise?.handle === "tovo_promise";

/** The store's own sentences tell the day too, but not who stands by it. */
export const isPredicted = ({
  shipsToUser,
  deliveryAt,
  brandedPromise,
  presentmentTemplate,
}: Pick<ShippingFactsFragment, "shipsToUser" | "deliveryAt" | "brandedPromise" | "presentmentTemplate">) =>
  shipsToUser !== false && !!deliveryAt && (!!brandedPromise || !presentmentTemplate);

const HOLIDAY_SEASON = [Date.parse("2025-12-19T00:00:00Z"), Date.parse("2025-12-25T00:00:00Z")] as const;

export function displayArrivesBeforeChristmas(date: string | null | undefined) {
  const time = Date.parse(date ?? "");
  return time >= HOLIDAY_SEASON[0] && time < HOLIDAY_SEASON[1];
}

interface Wording {
  isHoliday: boolean;
  /** The newer wording, which has none of its own for the holidays. */
  isNext: boolean;
}

/** Which sentence tells the day and the price of a delivery. */
export function wordingOf(facts: Facts, { isHoliday, isNext }: Wording) {
  const amount = facts.cost && parseValue(facts.cost.amount);
  const cost = amount === null ? "unknownShippingCost" : amount > 0 ? "paidDelivery" : "freeDelivery";
  const isOwn = hasTovoPromiseBrand(facts);
  if (isOwn && isHoliday && !isNext && cost !== "freeDelivery") return { group: "HolidayLine", cost };
  return { group: `${isOwn ? "TovoPromiseLine" : "UnbrandedLine"}${isNext ? "Next" : ""}`, cost };
}
