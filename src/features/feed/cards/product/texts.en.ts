export default {
  LineItemQuantity: {
    Label: "×%{quantity}",
    AccessibilityLabel: "Quantity: %{quantity}",
  },
  ProductLists: {
    AddToProductListButton: {
      Add: "Add %{productTitle} to this list",
      Remove: "Remove %{productTitle} from this list",
    },
  },
  ProductCard: { AddedBy: "Added by" },
  MerchantCard: {
    LongPressAction: { Remove: { Label: "Remove", A11yHint: "Removes %{rezeName} from this list" } },
  },
};
