export default {
  AppRating: {
    Title: "Enjoying Tovo?",
    Description: "Your package has arrived. A few stars help others find us.",
    DescriptionWithStore: "Your package from %{rezeName} has arrived. A few stars help others find us.",
    RateNow: "Rate Tovo",
    GiveFeedback: "Tell us what to improve",
    GetHelp: "Get help",
    NotNow: "Not now",
  },
};
