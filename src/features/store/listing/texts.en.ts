export default {
  Store: {
    NoSearchResults: {
      CallToAction: "Show all products",
      Description: "Nothing found for “%{query}”",
      DescriptionNoQuery: "Nothing found",
      Suggestion: "Try other words, or have a look at all that the store has.",
      Narrowed: {
        CallToAction: "Clear filters",
        Description: "Nothing found for “%{query}” with these filters",
        DescriptionNoQuery: "Nothing matches these filters",
        Suggestion: "There may be more in the store’s other categories, and without filters.",
      },
    },
    ProductListing: {
      ProductCount: { one: "1 product from %{storeName}", other: "%{count} products from %{storeName}" },
    },
  },
};
