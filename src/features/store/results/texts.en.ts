export default {
  Store: {
    NoFilterResults: {
      Description: "Nothing matches these filters",
      Suggestion: "With fewer of them there may be more to see.",
      CallToAction: "Clear filters",
    },
    SearchResultsCount: { NoFilterProductCount: { one: "1 product", other: "%{count} products" } },
  },
  ProductSearch: {
    SearchResultsCount: {
      CountForSortBy: { one: "1 product, %{filter}", other: "%{count} products, %{filter}" },
      DefaultCount: { one: "1 product", other: "%{count} products" },
      InStockCount: { one: "1 product in stock", other: "%{count} products in stock" },
      ManyFiltersCount: {
        one: "1 product with these filters",
        other: "%{count} products with these filters",
      },
      OnSaleCount: { one: "1 product on sale", other: "%{count} products on sale" },
    },
  },
};
