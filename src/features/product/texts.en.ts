export default {
  Products: {
    Errors: {
      ChangingVariant: "We couldn’t find that option. Please try again.",
      Generic: "Something went wrong with this product. Please try again.",
    },
  },
};
