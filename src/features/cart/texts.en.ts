export default {
  Cart: {
    CartCTA: "Continue to checkout",
    CartCTAA11yLabel: "Continue to checkout at %{rezeName}, %{subtotal}",
    DiscountAmountLabel: "Discount",
    DiscountCodeWillApply: "%{discountCode} will be applied at checkout",
    DiscountsApplied: "Discounts",
    Empty: { Title: "Your cart is empty", Subtitle: "What you add from any store waits for you here." },
    ExclusiveOfferAmountLabel: "Tovo Cash offer",
    LineItem: {
      Options: {
        MoveToFavorites: "Save for later",
        MoveToFavoritesA11yLabel: "Save %{productTitle} for later",
        RemoveFromCart: "Remove from cart",
        RemoveFromCartA11yLabel: "Remove %{productTitle} from the cart",
        SheetTitle: "In your cart",
        ShowA11yLabel: "More options for %{productTitle}",
      },
    },
    Subscriptions: {
      DetailsSheet: {
        Delivery: "Delivery",
        DetailsAtCheckout: "You’ll see the details of this subscription at checkout.",
        OneTimePrice: "Without a subscription",
        Price: "Each delivery",
        Title: "Subscription",
      },
    },
    Subtotal: "Subtotal",
    Warnings: {
      CustomerNotEligible: "Your discount code isn’t meant for this account.",
      DiscountInactive: "Your discount code isn’t active.",
      Generic: "Something about this has changed. Check it before you pay.",
      NotEnoughStock: "There aren’t as many left.",
      OutOfStock: "This has sold out.",
    },
  },
  Products: {
    Subscriptions: {
      Interval: {
        DAY: { one: "day", other: "%{count} days" },
        WEEK: { one: "week", other: "%{count} weeks" },
        MONTH: { one: "month", other: "%{count} months" },
        YEAR: { one: "year", other: "%{count} years" },
      },
    },
    GoToCheckoutSnackbar: {
      CTA: "Checkout",
      CTAA11yLabel: "Check out at %{rezeName}, %{subtotal}",
      ItemCount: { one: "1 item in your cart", other: "%{count} items in your cart" },
    },
  },
};
