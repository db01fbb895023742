export default {
  Discovery: {
    ShopsYouFollow: {
      Title: "Stores you follow",
      Open: "See the stores you follow",
      ViewReze: "Opens the store",
    },
  },
  Feed: {
    FollowingFeedScreen: {
      Title: "Following",
      EmptyState: {
        PrimaryText: "Follow your favorite stores",
        SecondaryText: "New products, restocks and offers of the stores you follow show up here.",
      },
      EmptyStateWithRecommendations: {
        PrimaryText: "You’re not following any stores yet",
        SecondaryText: "Follow the ones you love, and hear from them first.",
        CTA: "Start shopping",
      },
    },
  },
};
