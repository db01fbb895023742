export default {
  BuyAgainProducts: {
    SectionTitle: "Buy again",
    SeeAll: "See all",
    NavigationTitle: "Buy again",
    LoadingStateAccessibilityLabel: "Loading what you have bought before",
  },
};
