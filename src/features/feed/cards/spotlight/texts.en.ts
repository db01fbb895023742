export default {
  Feed: { RecommendationFeedback: { InitialSheetTitle: "What would you like to do?" } },
};
