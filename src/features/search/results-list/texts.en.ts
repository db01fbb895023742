export default {
  DiscoverySearch: {
    QualitySurvey: {
      Title: "Did you find what you were looking for?",
      ThumbsDownA11yLabel: "No, these are not what I was looking for",
      ThumbsUpA11yLabel: "Yes, these are good",
      FollowupTitle: "What went wrong?",
      OtherLabel: "Tell us more",
      OtherPlaceholder: "What would have helped you?",
      Send: "Send",
      Thanks: "Thank you for telling us",
    },
  },
};
