export default {
  Checkout: {
    AddACard: {
      Description: "Your card is saved in your wallet, for this order and the next ones.",
      BillingAddress: "Billing address",
      SameAsShipping: "Same as shipping address",
      Save: "Save card and continue",
      ThisStore: "This store",
    },
  },
};
