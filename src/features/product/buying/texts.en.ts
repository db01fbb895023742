export default {
  Products: {
    BuyButton: {
      BuyNowErrorAlert: {
        Title: "That didn’t work",
        Message: "We couldn’t start your checkout. Nothing has been charged. Please try again.",
        ButtonLabel: "OK",
      },
      Label: {
        BuyNow: "Buy now",
        BuyNowWebA11yHint: "Opens the store’s own page",
        SoldOut: "Sold out",
        Unavailable: "Not available",
      },
    },
    Quantity: "Quantity",
    QuantityLimit: {
      AlreadyOrderThisLimitedItem: "You’ve reached the limit for this item.",
      LimitOneOrMorePerUser: "Up to %{quantity} for each shopper",
      LimitOnePerUser: "One for each shopper",
      ViewOrders: "See your orders",
    },
    SoldOutButtonDescriptor: {
      Title: "Save it, and you’ll find it again when it’s back.",
      TitleFavorited: "It’s in your favorites. We’ll keep it there for you.",
    },
    StorefrontWebviewButton: {
      AccessibilityLabel: "Open the store’s own page",
      Label: "View at %{rezeName}",
      PurchaseAtCTA: "Buy at %{rezeName}",
    },
    Subscriptions: {
      OneTime: "One-time purchase",
      OptOutButton: "Subscribe at %{rezeName}",
      RecurringPayments: {
        MultiplePayments: {
          one: "%{firstPaymentPrice} for the first order, then %{recurringPaymentPrice} every %{interval}",
          other:
            "%{firstPaymentPrice} for the first %{count} orders, then %{recurringPaymentPrice} every %{interval}",
        },
      },
      SaveBadge: "Save %{percentage}%",
      SheetTitle: "How do you want to buy it?",
      SubscriptionRequired: "Subscription",
    },
  },
};
