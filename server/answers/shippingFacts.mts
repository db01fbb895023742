// What a product's delivery costs and when it comes, for the address that the user's parcels go to.
import { moneyIn } from "../currencies.mts";
import { type MailingAddress, walletOf } from "../payWallet.mts";
import { type SampleProduct, type SampleVariant, variantById } from "../samples/catalogue.mts";
import { shippingOf } from "../samples/shipping.mts";
import type { Answers } from "../schema.mts";
import type { User } from "../sessions.mts";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const fromNow = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString();

/** The stores are in the United States; a border takes time and money. */
const ABROAD = { days: 4, cents: 1200 };

const answers: Answers = {
  Query: { deliveryPromiseSettings: () => ({ holidayPredictionFormattingEnabled: true }) },
  StorefrontProductVariant: {
    shippingFacts: ({ id }: SampleVariant, _, { user, origin }) => {
      const product = variantById(id)?.product;
      return product ? factsOf(product, id, user, origin) : null;
    },
  },
};
export default answers;

function factsOf(product: SampleProduct, variantId: string, user: User, origin: string) {
  const shipping = shippingOf(product);
  const to = walletOf(user).addresses.find(({ userPreferred }) => userPreferred);
  const further = to && to.address.country !== "US" ? ABROAD : { days: 0, cents: 0 };
  const [min, max] = shipping.days.map((days) => days + further.days) as [number, number];
  const shipsToUser = !shipping.isUnknown && !(shipping.staysInCountry && further === ABROAD);
  const cost =
    shipping.cents === null || !shipsToUser ? null : moneyIn("USD", shipping.cents + further.cents);
  const isDated = shipsToUser && !shipping.isDigital;
  const { promise, orderWithin, freeFromCents } = shipping;
  return {
    id: `shipping-${variantId}-${to?.id ?? "anywhere"}`,
    requiresShipping: !shipping.isDigital,
    shipsToUser: shipping.isUnknown ? null : shipsToUser,
    presentmentTemplate: shipping.hasOwnWords
      ? {
          titleFormat: "Get it by {maxdeliverydateshort} for {deliverycost}",
          destinationFormat: "{destination}",
          conditionallyFreeFormat: freeFromCents ? "Free from {freedeliverythresholdamount}" : null,
          expiryFormat: orderWithin ? "Order within {countdown}" : null,
        }
      : null,
    cost,
    lowestShippingCost: cost,
    freeDeliveryThreshold: freeFromCents ? moneyIn("USD", freeFromCents) : null,
    deliveryAt: isDated ? fromNow(max * DAY) : null,
    expiresAt: orderWithin ? fromNow(orderWithin * MINUTE) : null,
    minTransitTime: null,
    maxTransitTime: null,
    minCalendarDaysToDelivery: isDated ? min : null,
    maxCalendarDaysToDelivery: isDated ? max : null,
    brandedPromise:
      promise && isDated
        ? {
            handle: promise,
            compactLogo: {
              url: `${origin}/cdn/${promise === "tovo_promise" ? "tovo-promise" : "store-promise"}.svg`,
              width: 55,
              height: 12,
            },
          }
        : null,
    deliveryLocation: to ? { address: to.address } : null,
    addressSource: to ? "wallet" : null,
    nearestStorePickupLocation: shipping.hasPickup ? { address: SHOP } : null,
  };
}

const SHOP: MailingAddress = {
  firstName: null,
  lastName: null,
  company: null,
  address1: "210 Dock Street",
  address2: null,
  city: "Portland",
  zoneCode: "OR",
  postalCode: "97205",
  country: "US",
  phone: null,
};
