export default {
  Store: {
    Overflow: {
      EmptyOrdersPrimaryText: "No orders here yet",
      EmptyOrdersSecondaryText: "What you buy from this store shows up here.",
      EmptyOrdersUnavailablePrimaryText: "No orders here yet",
      EmptyOrdersUnavailableSecondaryText:
        "This store sells on its own site. What you buy there shows up here.",
      VisitTovoStore: "Back to the store",
      VisitOnlineStore: "Visit the online store",
    },
  },
};
