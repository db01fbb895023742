export default {
  OrderDetails: { Order: { OrderArchived: "Archived" } },
  OrdersList: {
    ItemsA11y: {
      Order: {
        MainDetails: "%{rezeName}, %{date}",
        Includes: {
          zero: "%{productTitle}",
          one: "%{productTitle} and 1 more",
          other: "%{productTitle} and %{otherItemsCount} more",
        },
        Review: "You can review it",
      },
    },
    Reviewable: { Title: "How do you like it?" },
  },
};
