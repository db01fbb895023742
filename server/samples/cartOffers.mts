// What stores offer for their carts: one of each kind, and free express shipping for the rest.
import type { SampleStore } from "./catalogue.mts";
import { moneyOff } from "./incentives.mts";

const DAY = 86_400_000;

/** `cents` is what the cart comes to. */
export function cartOffersOf(store: SampleStore, cents: number) {
  const towards = (dollars: number, reward: string, unlocked: string) => {
    const missing = Math.max(0, dollars * 100 - cents);
    return {
      title: reward,
      discountSummary: missing
        ? `Add $${(missing / 100).toFixed(2)} for ${reward[0]?.toLowerCase()}${reward.slice(1)}`
        : unlocked,
      percentThresholdMet: Math.min(100, Math.floor(cents / dollars)),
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
          description: "Spend $250 with this store, and $10 in Tovo Cash are yours for your next order.",
          source: moneyOff(store),
        },
      ];
    case "Velvet Meridian":
      return [];
    default:
      return [
        {
          ...towards(150, "Free express shipping", "You’ve unlocked free express shipping"),
          description: "Express shipping is free from $150.",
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
