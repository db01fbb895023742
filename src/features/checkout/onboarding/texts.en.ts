export default {
  Checkout: {
    Progress: { A11yLabel: "Step %{active} of %{steps}" },
    PhoneNumberVerification: { Title: "Confirm your phone" },
    Address: { GuidedHeader: "Shipping address" },
    AddACard: { Header: "Payment card" },
    ReviewAndPay: { Header: "Review and pay", HeaderReferral: "Review your order" },
    ReviewAndPayRemaining: { Header: "Pay the rest" },
    PayEscrowVerification: {
      Header: "Is it you?",
      Title: "Check out with your saved details",
      TitleWithStore: "Check out with your details from %{store}",
      EnterOther: "Enter other details",
    },
  },
};
