export default {
  Discovery: {
    Search: {
      DidYouMean: "Did you mean",
      ShowingResultsFor: "Showing results for",
      SearchInsteadFor: "Search instead for",
    },
  },
  DiscoverySearch: {
    OrdersTrackingBanner: {
      Title: "Looking for your orders? See them all in one place instead of searching for “%{query}”",
      AltTitle: "Looking for your orders? See them all in one place",
    },
    SearchResults: {
      Products: {
        TitleMyShopsCount: { one: "1 result", other: "%{totalCount} results" },
        TitleAllLeading: "Lots of results",
        TitleAll: "%{titleAllLeading} from all stores",
        TitleMyShops: "%{myShopsCountLeading} from your stores",
        TitleAllExclusiveOffers: "%{titleAllLeading} with exclusive offers",
      },
    },
  },
};
