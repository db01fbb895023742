export default {
  Pay: {
    AddPaymentCard: {
      Title: "Add a card",
      HelpText: "Your card is saved in your wallet, for every order.",
      BillingAddressTitle: "Billing address",
      SameAsShipping: "Same as shipping address",
      Save: "Save card",
      Added: "Your card is in your wallet",
    },
    Settings: {
      Title: "Wallet",
      Cards: "Cards",
      NoCards: "No cards yet. Add one to pay faster.",
      CardA11yLabel: "%{brand}, ends in %{lastDigits}",
      Card: "Card",
      Addresses: "Shipping addresses",
      NoAddresses: "No addresses yet. Add one to check out faster.",
      Delete: "Delete",
      DeleteTitle: "Delete this address?",
      Cancel: "Cancel",
    },
  },
};
