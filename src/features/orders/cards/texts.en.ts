export default {
  Feed: {
    OrderCard: {
      CompactTitle: { one: "1 item from %{rezeName}", other: "%{count} items from %{rezeName}" },
    },
  },
  Orders: { Feed: { OrderPlaced: "Ordered %{date}" } },
  OrdersList: {
    TrackerCard: { ThumbnailA11yLabel: "A package" },
  },
};
