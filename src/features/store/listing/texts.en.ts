export default {
  Store: {
    NoSearchResults: {
      CallToAction: "Show all products",
      Description: "Nothing found for “%{query}”",
      DescriptionNoQuery: "Nothing found",
      Suggestion: "Try other words, or have a look at all that the store has.",
    },
    ProductListing: {
      ProductCount: { one: "1 product from %{storeName}", other: "%{count} products from %{storeName}" },
    },
  },
};
