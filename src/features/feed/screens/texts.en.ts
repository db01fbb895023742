export default {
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
    SectionDetailsScreen: {
      EmptyView: {
        primaryText: "Nothing here yet",
        secondaryText: "The products you look at are kept here, so that you find them again.",
        CTA: "Start shopping",
      },
    },
  },
};
