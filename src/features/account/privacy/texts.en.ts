export default {
  Account: {
    DataPrivacy: {
      Title: "Privacy",
      ActivitySync: {
        Title: "Shopping activity sync",
        Description:
          "Stores recognize you when you visit their sites, and what you leave in a cart there is waiting for you here.",
        DescriptionWithLink:
          "Stores recognize you when you visit their sites, and what you leave in a cart there is waiting for you here. %{learnMore}",
        LearnMore: "Learn more",
      },
      AdsSharing: {
        Title: "Your data and ads",
        OptedOut: "You’ve opted out. What you do in Tovo isn’t shared with ad partners.",
        Shared: "What you do in Tovo may be shared with ad partners. You can opt out on our privacy site.",
      },
      Policy: "Privacy policy",
    },
  },
};
