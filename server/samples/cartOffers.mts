// What stores offer for their carts: one of each kind, and free express shipping for the rest.
import { centsFor, currencyOf } from "../currencies.mts";
import type { User } from "../sessions.mts";
import { type SampleStore, usd } from "./catalogue.mts";
import { moneyOff } from "./incentives.mts";

const DAY = 86_400_000;

/** `cents` is what the cart comes to, in hundredths of the shopper's currency. */
export function cartOffersOf(store: SampleStore, user: User, cents: number) {
  const money = new Intl.NumberFormat("en-US", {
    style: "currency",
    currency: currencyOf(user).isoCode,
    trailingZeroDisplay: "stripIfInteger",
  });
  const worth = (dollars: number) => centsFor(user, usd(dollars));
  const towards = (dollars: number, reward: string, unlocked: string) => {
    const missing = Math.max(0, worth(dollars) - cents);
    return {
      title: reward,
      discountSummary: missing
        ? `Add ${money.format(missing / 100)} for ${reward[0]?.toLowerCase()}${reward.slice(1)}`
        : unlocked,
      percentThresholdMet: Math.min(100, Math.floor((100 * cents) / worth(dollars))),
      hideProgressBar: false,
    };
  };
  switch (store.name) {
    case "Saltgrass Row":
      return [
        {
          title: "Layers on sale",
          description: "Selected layers are reduced. The prices you see have the discount taken off already.",
          discountSummary: "Selected layers are on sale",
          percentThresholdMet: 100,
          hideProgressBar: true,
          source: {
            __typename: "AutomaticDiscount",
            id: `sale-${store.id}`,
            discountClass: "PRODUCT",
            constraints: [{ type: "EXPIRY", text: new Date(Date.now() + 5 * DAY).toISOString() }],
          },
        },
      ];
    case "Pimm Harrowgate":
      return [
        {
          ...towards(250, "$10 in Tovo Cash", "You’ll earn $10 in Tovo Cash"),
          description: `Spend ${money.format(worth(250) / 100)} with this store, and $10 in Tovo Cash are yours for your next order.`,
          source: moneyOff(store),
        },
      ];
    case "Velvet Meridian":
      return [];
    default:
      return [
        {
          ...towards(150, "Free express shipping", "You’ve unlocked free express shipping"),
          description: `Express shipping is free from ${money.format(worth(150) / 100)}.`,
          source: {
            __typename: "AutomaticDiscount",
            id: `shipping-${store.id}`,
            discountClass: "ORDER",
            constraints: [],
          },
        },
      ];
  }
}
