import { picture } from "./pictures.mts";

/** Pays when it is claimed, like the campaign of its handle. */
export const springPerk = {
  handle: "spring-perk",
  unclaimed: {
    title: "$3 for your next order",
    description: "It comes straight into your Tovo Cash, and is yours to spend for 30 days.",
    note: "Tovo Cash on us",
  },
  claimed: {
    title: "Your $3 is in your Tovo Cash",
    description: "Spend it at any store within 30 days.",
    note: "is in your Tovo Cash",
  },
  image: picture("spring-perk", "logo", 342, ["gift", "tulip"], "A gift"),
};

/** Of pages that have room for one line only. */
export const cashReminder = {
  handle: "pay-with-cash",
  title: "Pay with Tovo Cash",
  description: "What you have in Tovo Cash counts toward every order.",
  primaryText: "Your Tovo Cash",
  secondaryText: "counts toward every order",
};
