export default {
  Feed: {
    OrderCard: {
      CompactTitle: { one: "1 item from %{rezeName}", other: "%{count} items from %{rezeName}" },
    },
  },
  Orders: { Feed: { OrderPlaced: "Ordered %{date}" } },
  OrdersList: {
    ItemsA11y: { Tracker: "with %{carrierName}" },
    TrackerCard: { ThumbnailA11yLabel: "A package" },
  },
};
