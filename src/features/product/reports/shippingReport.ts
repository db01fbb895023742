import type { AppEvent } from "@/analytics/events";
import { type MoneyV2, parseValue } from "@/core/money";
import type {
  ShippingFactsFragment,
  ShippingPlaceFragment,
} from "@/features/product/shipping/shippingFacts.generated";
import { formatDeliveryInfo, secondsToDays } from "./formatDeliveryInfo";

export interface ShownShippingFacts {
  facts: ShippingFactsFragment;
  /** Of the variant. */
  price: MoneyV2 | null;
  /** The app stands by the day. */
  hasTovoPromise?: boolean;
  holidayMessage?: string;
}

/** The collector takes no address without all its parts. */
const MISSING = "unknown";

type Amount = MoneyV2 | null | undefined;
const amountOf = (money: Amount) => (money?.amount ? parseValue(money.amount) : undefined);
const daysOf = (calendarDays: number | null, seconds: number | null) =>
  calendarDays ?? (seconds ? secondsToDays(seconds) : undefined);

function partsOf(place: ShippingPlaceFragment | null) {
  const { country, city, zone, address1, postalCode } = place?.address ?? {};
  const [Country, City, Province, Street, ZipCode] = [country, city, zone, address1, postalCode].map(
    (part) => part || MISSING,
  );
  return { Country, City, Province, Street, ZipCode };
}

/** What the report on a product's delivery says, besides whose it is. */
export function describeShippingFacts({
  facts,
  price,
  hasTovoPromise = false,
  holidayMessage,
}: ShownShippingFacts) {
  const minDeliveryDays = daysOf(facts.minCalendarDaysToDelivery, facts.minTransitTime);
  const maxDeliveryDays = daysOf(facts.maxCalendarDaysToDelivery, facts.maxTransitTime);
  const { presentmentTemplate: sentences, lowestShippingCost, freeDeliveryThreshold } = facts;
  const pickup = partsOf(facts.nearestStorePickupLocation);
  const destination = partsOf(facts.deliveryLocation);
  return {
    type: "product_page_shipping_facts_received",
    deliveryEstimate: formatDeliveryInfo(null, minDeliveryDays, maxDeliveryDays) ?? undefined,
    freeDeliveryThreshold: amountOf(freeDeliveryThreshold),
    freeDeliveryThresholdCurrencyCode: freeDeliveryThreshold?.currencyCode,
    hasDeliveryEstimate: minDeliveryDays !== undefined || maxDeliveryDays !== undefined,
    hasFreeDeliveryTreshold: !!freeDeliveryThreshold,
    hasFreeShipping: amountOf(lowestShippingCost) === 0,
    hasPickupLocation: !!facts.nearestStorePickupLocation,
    holidayMessage,
    maxDeliveryDays,
    minDeliveryDays,
    pickupAddressCity: pickup.City,
    pickupAddressCountry: pickup.Country,
    pickupAddressProvince: pickup.Province,
    pickupAddressStreet: pickup.Street,
    pickupAddressZipCode: pickup.ZipCode,
    pickupLocation: pickup.City,
    shippingAddressCountry: destination.Country,
    shippingAddressCity: destination.City,
    shippingAddressProvince: destination.Province,
    shippingAddressStreet: destination.Street,
    shippingAddressZipCode: destination.ZipCode,
    shippingAddressSource: facts.addressSource || MISSING,
    shippingCost: amountOf(lowestShippingCost),
    shippingCostCurrencyCode: lowestShippingCost?.currencyCode,
    variantCost: amountOf(price),
    variantCurrencyCode: price?.currencyCode,
    factsId: facts.id,
    hasTovoPromise,
    presentmentTemplateTitle: sentences?.titleFormat || undefined,
    presentmentTemplateDestination: sentences?.destinationFormat || undefined,
    presentmentTemplateConditionallyFree: sentences?.conditionallyFreeFormat || undefined,
    presentmentTemplateExpiry: sentences?.expiryFormat || undefined,
  } satisfies AppEvent;
}
