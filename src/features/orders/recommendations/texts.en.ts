export default {
  Feed: {
    ProductsSection: { ViewMore: "View more" },
    RezeByCategory: { Title: "Browse by category", TitleA11yHint: "Categories to search in" },
    RezeListItem: { BoxListItemA11yLabel: "Store %{position} of %{listLength}" },
  },
  RezeCard: { A11yHint: "Opens %{rezeName}" },
};
