export default {
  LineItemQuantity: {
    Label: "×%{quantity}",
    AccessibilityLabel: "Quantity: %{quantity}",
  },
  ProductLists: {
    AddToProductListButton: { Add: "Add to list", Remove: "Remove from list" },
  },
  ProductCard: { AddedBy: "Added by" },
  MerchantCard: {
    LongPressAction: { Remove: { Label: "Remove", A11yHint: "Removes %{rezeName} from this list" } },
  },
};
