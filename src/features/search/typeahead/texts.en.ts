export default {
  DiscoverySearch: {
    Recent: {
      Title: "Recent searches",
      ShowAll: "Show all %{count}",
      ShowFewer: "Show fewer",
      RemoveA11yLabel: "Remove %{search} from your recent searches",
      RemoveFailed: "This search couldn’t be removed. Please try again.",
    },
    Trending: { Queries: "Trending searches", Categories: "Popular categories" },
    Predictions: {
      Title: "Suggestions",
      TabAll: "All",
      TabOrders: "Orders",
      TabShops: "Stores",
      TitleEmptyResults: "No suggestions for “%{query}”",
      NoShops: "No store is called “%{query}”",
      OrderHistorySearch: "Search all your orders for “%{query}”",
    },
  },
  Home: { Search: { NoResults: "Nothing you bought matches “%{word}”" } },
};
