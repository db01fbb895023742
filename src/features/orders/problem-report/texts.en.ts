export default {
  OrderFirstOrderDetails: {
    ReportParsingProblem: {
      Menu: "Something’s wrong here",
      Title: "What’s wrong?",
      Options: {
        WrongStatus: "Where it is",
        WrongEta: "When it comes",
        WrongProducts: "What’s inside",
        WrongMerchant: "Who sent it",
        NotMine: "It isn’t mine",
        Spam: "It’s no order at all",
        Other: "Something else",
      },
      OtherLabel: "Tell us more",
      OtherPlaceholder: "What should it say?",
      SubmitButton: "Send",
      Disclaimer: "Your report helps us read orders better. It doesn’t reach the store.",
      SuccessMessage: "Thanks, we’ll look into it",
    },
  },
};
