export default {
  ProductCard: {
    LongPressAction: {
      Share: "Share",
      ShowSimilarProducts: "Show similar",
      VisitReze: "Visit store",
      Unfavorite: "Remove favorite",
      RemoveProduct: "Remove",
    },
  },
  Products: {
    Removed: "Removed from recently viewed",
    RemovedError: "This product couldn’t be removed. Please try again.",
  },
};
