export default {
  MainNavigationTabs: {
    TovoCash: { A11yLabel: { WithBalance: "Tovo Cash, %{balance}", WithoutBalance: "Tovo Cash" } },
  },
  OrderFirstOrderDetails: { TovoCashBanner: { Earned: "You earned %{amount} in Tovo Cash" } },
  TovoCash: {
    DateFormats: { Common: { Yesterday: "yesterday", Today: "today", Tomorrow: "tomorrow" } },
    ExpirationReminder:
      "%{formattedExpiringSoonCash} of your Tovo Cash ends soon, the first of it %{formattedShortExpirationDate}",
    HeaderButton: { EndsSoon: "%{formattedExpiringSoonCash} ends soon" },
  },
};
