export default {
  LineItemQuantity: {
    Label: "×%{quantity}",
    AccessibilityLabel: "Quantity: %{quantity}",
  },
  ProductLists: {
    AddToProductListButton: { Add: "Add to list", Remove: "Remove from list" },
  },
  Products: { BuyButton: { Label: { AddToCart: "Add to cart" } } },
  ProductCard: { AddedBy: "Added by" },
  MerchantCard: {
    LongPressAction: { Remove: { Label: "Remove", A11yHint: "Removes %{rezeName} from this list" } },
  },
};
