export default {
  ProductCard: {
    Badges: { percentOff: "%{percentageDiscount} off" },
    LastPurchased: "Last bought %{date}",
  },
  ProductDetailsCard: {
    PriceRange: "%{min} – %{max}",
    Stores: { one: "%{count} store", other: "%{count} stores" },
    View: "View",
  },
  MerchantCard: { StoreDiscount: { Text: "Store discount" } },
};
