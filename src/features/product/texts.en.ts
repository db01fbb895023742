export default {
  Products: {
    AR: { Button: "See it in your room", Hint: "New: see it in your own room" },
    DescriptionMore: "Read more",
    Discount: { Copied: "The code is copied", CopyA11y: "Copy the code %{code}" },
    Gone: {
      Title: "This product isn’t here",
      Description: "The store may not sell it any more.",
    },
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
