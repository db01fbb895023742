export default {
  Products: {
    Description: "Description",
    DescriptionMore: "Read more",
    Header: { Share: "Share this product" },
    LowStockQuantity: { TitlePrimary: "Selling fast.", TitleSecondary: "Only a few are left." },
    StorefrontWebviewCheckoutConfirmation: {
      Title: "Your order at %{rezeName} is placed",
      CtaLabel: "See orders",
    },
    Errors: {
      ChangingVariant: "We couldn’t find that option. Please try again.",
      Generic: "Something went wrong with this product. Please try again.",
    },
  },
};
