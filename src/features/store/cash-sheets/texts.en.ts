export default {
  Boosts: {
    Badge: "%{boostMultiplier}x",
    BadgeA11y: "%{boostMultiplier} times your Tovo Cash",
    BoostedShops: {
      StoreOfferIntroSheet: { ThisStore: "this store" },
      StoreOfferSheet: {
        More: "Go to the store",
        StartShoppingCta: "Start shopping at %{rezeName}",
        Mixed: {
          Title: { Modal: "%{formattedBoostedCash} Tovo Cash on your next order" },
          Footer: {
            Minimum: "Counts at %{rezeName}, on orders of %{formattedMinimumOrderValue} or more.",
            WithoutMin: "Counts at %{rezeName}, on any order.",
          },
        },
      },
    },
    Offers: {
      Expiration: {
        Compact: "%{formattedExpiringSoonCash} ends soon, the first of it %{formattedShortExpirationDate}",
      },
    },
  },
  TovoCash: {
    CashBack: {
      Sheet: {
        Title: "Earn %{percent}% back in Tovo Cash",
        Body: "You earn it at %{rezeName}, on up to %{limit} of your order.",
      },
    },
    Spendable: {
      Title: "You have %{formattedAvailableTovoCash} to spend",
      Body: "Your Tovo Cash counts at %{rezeName}: use it when you pay.",
    },
  },
};
