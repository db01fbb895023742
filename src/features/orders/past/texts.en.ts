export default {
  Account: {
    ArchivedDeliveries: {
      Title: "Archived orders",
      EmptyStateTitle: "Nothing archived",
      EmptyState: "Orders and packages that you archive are kept here, out of the way.",
    },
    PastOrders: {
      EmptyStateTitle: "No past orders yet",
      EmptyState: "An order comes here a few days after it has reached you.",
    },
  },
};
