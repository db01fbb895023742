export default {
  TovoCash: {
    CashBack: {
      CashBackProductBadge: "%{percent}% back",
      CashBackProductBadgeA11y: "%{percent} percent back in Tovo Cash",
    },
    Badge: {
      Offer: "Tovo Cash offer",
      CashOff: "%{formattedTotalCashDestinationAmount} off",
      CashOffA11y: "%{formattedTotalCashDestinationAmount} off with Tovo Cash",
      EarnCash: "Earn %{formattedBoostedCash}",
      EarnCashA11y: "Earn %{formattedBoostedCash} in Tovo Cash",
    },
  },
};
