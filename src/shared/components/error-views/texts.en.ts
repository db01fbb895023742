export default {
  ErrorScreen: {
    GenericTitle: "Something went wrong",
    GenericDescription: "That’s on us. Please try again in a moment.",
    GenericCTA: "Try again",
    GenericA11yCTA: "Try to load this again",
    NextPageTitle: "We couldn’t load more.",
    OfflineTitle: "You’re offline",
    OfflineDescription: "Check your connection and try again.",
  },
};
