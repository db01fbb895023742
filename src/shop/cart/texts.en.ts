export default {
  LocalizedErrorMessage: { Default: "Something went wrong. Please try again." },
  Cart: {
    LocalizedErrorMessage: {
      CartProductNotFound: "This product is no longer available.",
      CartProductNotEnoughStock: "There aren’t that many left. Try a smaller quantity.",
      CartProductOutOfStock: "This product has just sold out.",
      CartProductQuantityInvalid: "That quantity can’t be bought.",
      CartProductStockLimitReached: "Your cart holds all that are left.",
      RezeNotEligible: "This store can’t sell in the app at the moment.",
    },
    Warnings: { DiscountNotHonoured: "Your discount code couldn’t be applied." },
  },
  Products: { BuyButton: { Label: { AddToCart: "Add to cart" } } },
};
