export default {
  MerchantCard: {
    TovoCashBack: { TextV2: "%{percent}% back", A11yText: "%{percent} percent back in Tovo Cash" },
    FlatCashBack: { Text: "Earn %{formattedBoostedCash}" },
    TovoCash: {
      TextV2: "%{formattedBoostedCash} off",
      A11yText: "%{formattedBoostedCash} off with Tovo Cash",
    },
    StoreDiscount: { A11yText: "This store has a discount" },
    RatingsA11ySummary: "%{rezeName}: %{star} out of 5 stars from %{totalRatings} ratings",
  },
};
