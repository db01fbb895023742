export default {
  DiscoverySearch: {
    QualitySurvey: {
      Title: "Did you find what you were looking for?",
      FollowupTitle: "What went wrong?",
      Send: "Send",
      Thanks: "Thank you for telling us",
    },
  },
  OrderTrackingCSAT: {
    RatingSheet: {
      ThumbsDownButton: { A11yLabel: "Thumbs down" },
      ThumbsUpButton: { A11yLabel: "Thumbs up" },
    },
    FeedbackSheet: {
      OtherFeedbackInput: { Label: "Tell us more", Placeholder: "What would have helped you?" },
    },
  },
};
