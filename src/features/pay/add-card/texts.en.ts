export default {
  Checkout: { AddBillingAddress: { SameAsShippingAddress: "Same as shipping address" } },
  Pay: {
    AddPaymentCard: {
      Title: "Add a card",
      StepTwoOfTwo: "Step 2 of 2: your card",
      HelpText: "Your card is saved in your wallet, for every order.",
      BillingAddressTitle: "Billing address",
      SavedAddress: "Bills go to",
      AnotherAddress: "Another address",
      Save: "Save card",
      Added: "Your card is in your wallet",
    },
    CardDetails: {
      Name: "Name",
      Installments: "Installments",
      InstallmentsSupported: "This card can pay in installments",
    },
    Settings: {
      Title: "Payment and addresses",
      NoWallet: {
        Title: "You have no wallet yet",
        Description: "Save your card and address once, and check out everywhere in seconds.",
      },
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
