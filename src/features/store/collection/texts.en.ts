export default {
  Store: {
    CollectionDetails: {
      DynamicStoreEmptyView: {
        Title: "Nothing here yet",
        Description: "This collection has no products at the moment.",
        CallToAction: "Go back",
      },
      EmptyView: {
        Title: "Nothing matches these filters",
        Description: "With fewer of them there may be more to see.",
        CallToAction: "Clear filters",
      },
    },
  },
};
