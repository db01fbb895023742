export default {
  Cart: {
    ListItem: { AddItems: "Add items", ProgressToDiscount: "%{progress}% of the way" },
    OfferSheet: { ViewEligibleItemsCTA: "See these items" },
  },
  Products: {
    AddToCartUpsellSheet: {
      CTA: "Continue to checkout",
      CTAA11yLabel: "Continue to checkout at %{rezeName}, %{subtotal}",
      CartSummary: "Your cart",
      CartSummaryA11yLabel: {
        one: "See your cart: 1 item, %{total}",
        other: "See your cart: %{count} items, %{total}",
      },
      DiscoverMore: "Goes well with your cart",
    },
  },
};
