export default {
  Feed: { TovoCashPromotionFeedHeader: { slogan: "Earn %{percentage}% back in Tovo Cash" } },
  Boosts: {
    Compact: {
      GenericAmountOff: "%{formattedBoostedCash} off",
      GenericAmountOffA11y: "%{formattedBoostedCash} off with Tovo Cash",
      GenericAmountEarned: "Earn %{formattedBoostedCash}",
      GenericAmountEarnedA11y: "Earn %{formattedBoostedCash} in Tovo Cash",
      MinimumOrderValueSuffix: "on orders of %{formattedMinimumOrderValue}+",
    },
  },
  Products: { HeaderIconA11yLabel: "Shows more options" },
  SectionHeader: { MuteVideo: "Mute video", UnmuteVideo: "Unmute video" },
};
