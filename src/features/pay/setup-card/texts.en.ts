export default {
  AddPaymentCardScreenV2: { Title: "Add a card" },
  Pay: {
    SuggestedAddress: {
      Title: "Ship to this address?",
      Description: "Your card is in your wallet. Save its billing address for your orders too.",
      NegativeCTA: "Not now",
      NegativeCTAA11yHint: "Leaves your wallet without a shipping address",
      PositiveCTA: "Save address",
      PositiveCTAA11yHint: "Saves the address as your shipping address",
    },
  },
};
