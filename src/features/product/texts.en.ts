export default {
  Products: {
    Description: "Description",
    DescriptionMore: "Read more",
    Header: { Share: "Share this product" },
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
