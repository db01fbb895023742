import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { formatPromisedDay } from "@/features/orders/promise/formatPromisedDay";
import { compileDeliveryTemplate } from "./deliveryTemplate";
import { isPredicted, wordingOf } from "./shippingChoice";
import type { ShippingFactsFragment } from "./shippingFacts.generated";

/** A delivery in one line, where there is no room for all that is known of it. */
export function deliverySummary(facts: ShippingFactsFragment): string {
  const { shipsToUser, deliveryAt, cost, presentmentTemplate } = facts;
  if (shipsToUser === false) return t("Store.ShippingFacts.ShippingNotAvailableLabel");
  if (isPredicted(facts)) {
    const wording = wordingOf(facts, { isHoliday: false, isNext: false });
    return t(`Store.PredictedShippingSection.${wording.group}.${wording.cost}`, {
      maxDeliveryDays: formatPromisedDay(deliveryAt),
      amount: formatMoneyV2(cost),
    });
  }
  const sentence = compileDeliveryTemplate(presentmentTemplate?.titleFormat, facts) ?? [];
  const text = sentence.filter((piece) => typeof piece === "string").join("");
  return text.trim() || t("Store.ShippingFacts.NoShippingFactsLabel");
}
