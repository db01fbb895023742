export default {
  TovoCash: {
    CashBack: { EarnCashBack: "Earn %{percent}% back in Tovo Cash" },
    ExpandedInfo: {
      CashBack: { BodyV2: "You earn it on up to %{formattedMaxApplicableOrderAmount} of your order." },
      Boosted: {
        TitleV2: "%{formattedBoostedCash} off orders of %{formattedMinimumOrderValue} or more",
        TitleV2WithoutMOV: "%{formattedBoostedCash} off your order",
        BodyV2: "Your Tovo Cash is taken off when you pay.",
      },
      FlatCashback: {
        Title: "Earn %{formattedBoostedCash} in Tovo Cash",
        Body: "You earn it on orders of %{formattedMinimumOrderValue} or more.",
      },
    },
  },
  Boosts: {
    BoostedShops: {
      StoreOfferSheet: {
        Mixed: {
          Title: {
            Store: {
              WithMinimumOrderValue:
                "%{formattedBoostedCash} Tovo Cash on orders of %{formattedMinimumOrderValue} or more",
              WithoutMinimumOrderValue: "%{formattedBoostedCash} Tovo Cash on your order",
            },
          },
        },
      },
    },
  },
};
