export default {
  ProductLists: {
    AddToProductListButton: {
      SavedToProductListSnackbar: {
        title: "Saved to %{productListName}",
        body: { one: "%{count} product added", other: "%{count} products added" },
        cta: "View",
        ctaAccessibilityLabel: "View %{productListName}",
      },
    },
  },
};
