export default {
  Pay: { CreditCard: { EndingIn: "%{creditCard} ending in %{number}" } },
  ProgressiveOnboarding: {
    AutoImportOrdersProfile: {
      InStorePurchase: {
        Cards: "Your cards",
        Subtitle:
          "Stores that you pay in with one of these may recognize you, and your receipts show up among your orders.",
        NoCardsSaved: "No cards saved",
        AddCreditCardDescription: "Save a card, and what you buy with it in stores shows up here.",
        AddCreditCardLabel: "Add a card",
      },
    },
  },
};
