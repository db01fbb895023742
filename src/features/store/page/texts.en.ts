export default {
  Store: {
    LoadingError: {
      Title: "This page didn’t load",
      Description: "Check your connection and try again.",
      CallToAction: "Try again",
    },
    Gone: {
      Title: "This store isn’t here",
      Description: "It may have closed, or left Tovo.",
    },
    NoEligibleProducts: {
      Title: "Shop on the store’s website",
      Description: "This store’s products can’t be shown here. You’ll find them all on its own website.",
      VisitOnlineStore: "Visit online store",
    },
  },
};
