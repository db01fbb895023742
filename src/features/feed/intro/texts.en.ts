// Each announcement reads on from its badge: "Earn 5%" "back in Tovo Cash".
export default {
  Store: {
    AnnouncementsList: {
      TovoCashBackPromotionAnnouncement: {
        Earn: "Earn %{ratePercentage}%",
        Title: "back in Tovo Cash",
      },
      BoostCampaignAnnouncement: {
        Save: "Save %{formattedBoostedCash}",
        Earn: "Earn %{formattedBoostedCash}",
        WithMinimumOrderValue: "on orders of %{formattedMinimumOrderValue}+",
        WithoutMinimumOrderValue: "on your order",
      },
    },
  },
};
