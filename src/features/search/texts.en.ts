export default {
  AgentScreen: {
    NoResultsFound: "Nothing found",
    NoResultsFoundDescription: "Try it with other words, or ask in the chat.",
  },
  DiscoverySearch: {
    SearchInputPlaceholder: "Search products and stores",
    NoResults: {
      Title: "Nothing found",
      Description: "Try it with fewer filters, or have a look at the other categories.",
    },
  },
  Search: { ExclusiveOffersPlaceholder: "Search exclusive offers", Cancel: "Cancel" },
};
