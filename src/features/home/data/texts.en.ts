export default {
  ProductLists: {
    AddToProductListButton: {
      SavedToProductListSnackbar: {
        title: "Saved to %{productListName}",
        body: { one: "%{count} item in this collection", other: "%{count} items in this collection" },
        cta: "View",
        ctaAccessibilityLabel: "View %{productListName}",
      },
    },
  },
};
