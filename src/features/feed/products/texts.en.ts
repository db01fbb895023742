export default {
  ProductCard: {
    Badges: { percentOff: "%{percentageDiscount} off" },
    LastPurchased: "Last bought %{date}",
  },
  ProductDetailsCard: { PriceRange: "%{min} – %{max}" },
  MerchantCard: { StoreDiscount: { Text: "Store discount" } },
};
