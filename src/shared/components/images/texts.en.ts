export default {
  Store: { CollectionCard: { accessibilityHint: "Products from %{title}" } },
};
