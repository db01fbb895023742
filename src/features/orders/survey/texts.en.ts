export default {
  OrderTrackingCSAT: {
    ThanksToast: "Thanks for your feedback",
    RatingSheet: {
      Title: "Is tracking your orders working well for you?",
      Footer: "Your answer helps us make tracking better.",
      ThumbsDownButton: { A11yLabel: "No, it isn’t" },
      ThumbsUpButton: { A11yLabel: "Yes, it is" },
    },
    FeedbackSheet: {
      Title: "What could be better?",
      Categories: {
        ConnectionIssues: { Title: "Connection issues", A11yLabel: "Connection issues" },
        SlowUpdates: { Title: "Slow updates", A11yLabel: "Slow updates" },
        WrongStatus: { Title: "Wrong status", A11yLabel: "Wrong status" },
        MissingInfo: { Title: "Missing details", A11yLabel: "Missing details" },
        Other: { Title: "Something else", A11yLabel: "Something else" },
      },
      OtherFeedbackInput: { Label: "Tell us more", Placeholder: "What went wrong?" },
      SendFeedbackButton: { Title: "Send feedback", A11yLabel: "Send feedback" },
    },
  },
};
