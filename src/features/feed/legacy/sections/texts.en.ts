export default {
  Feed: {
    FeedItem: { BoxListItemA11yLabel: "%{entityType} %{position} of %{listLength}" },
    ProductsSection: { ViewMore: "View more" },
    RezeByCategory: { Title: "Browse by category", TitleA11yHint: "Categories to search in" },
    RezeListItem: { BoxListItemA11yLabel: "Store %{position} of %{listLength}" },
  },
  RezeCard: { A11yHint: "Opens %{rezeName}" },
  SectionQueryError: { Title: "This didn’t load.", ActionButtonLabel: "Try again" },
};
