export default {
  AutomaticDiscountLabel: {
    AllyTextHint: "Tells more about this discount",
    AutomaticallyAppliedInBag: "Taken off by itself in your cart",
  },
  Marketing: {
    AutomaticDiscount: { CTA: "Shop these products", Expiry: "Ends %{date} at %{time}" },
    DiscountCard: { Expires: "Ends %{date}" },
    OfferBanner: { A11yHint: "Tells how you get this offer" },
    OfferSheet: {
      Title: "Thank-you offer",
      Message: "Place an order with this store, and this is yours: %{description}.",
      CloseButton: "Got it",
      CloseButtonA11y: "Close the offer",
    },
  },
};
