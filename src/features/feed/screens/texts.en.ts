export default {
  Feed: {
    Gone: {
      Title: "There’s nothing here any more",
      Description: "What this page showed may have ended.",
      CallToAction: "Go to home",
    },
    SectionDetailsScreen: {
      EmptyView: {
        primaryText: "Nothing here yet",
        secondaryText: "The products you look at are kept here, so that you find them again.",
        CTA: "Start shopping",
      },
    },
  },
  SectionQueryError: { Title: "This didn’t load.", ActionButtonLabel: "Try again" },
};
