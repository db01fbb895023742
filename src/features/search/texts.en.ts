export default {
  AgentScreen: {
    NoResultsFound: "Nothing found",
    NoResultsFoundDescription: "Try it with other words, or ask in the chat.",
  },
  DiscoverySearch: {
    SearchInputPlaceholder: "Search products and stores",
    NoResults: {
      Title: "Nothing found",
      Description: "Try it with other words, or have a look at the categories.",
      DescriptionFiltered: "Nothing fits all of your filters.",
      ClearFilters: "Clear the filters",
      SeeCategories: "See all categories",
    },
  },
  Search: { ExclusiveOffersPlaceholder: "Search exclusive offers", Cancel: "Cancel" },
  Feed: { FeedItem: { BoxListItemA11yLabel: "%{entityType} %{position} of %{listLength}" } },
};
