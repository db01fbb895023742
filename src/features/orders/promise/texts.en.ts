export default {
  Checkout: { OrderConfirmation: { DeliveryEstimateTitle: "Delivery by" } },
  Promise: {
    TovoPromise: "Our promise",
    TovoPromiseA11yLabel: "Tovo Promise",
    DeliveryGuarantee: "In time, or made good",
    DeliveryGuaranteedBy: "Delivery promised",
    MadeGood: "Late, and made good",
    InformationSheet: {
      DeliveryBy: "Promised for %{date}",
      DeliveredAfter: "Promised for %{date}",
      GeneralInfo: {
        Body: "We stand by the day that you see with this sign. If your order comes later, you get Tovo Cash for the wait.",
      },
      MaybeEligible: {
        Body: "Your order took longer than we said. You may have Tovo Cash coming to you for the wait.",
        CTA: "How it works",
      },
      Redeemed: {
        WithTovoPay: {
          Body: "Your order came later than we said, so you got %{amount} in Tovo Cash.",
          CTA: "See your Tovo Cash",
        },
      },
    },
    TovoPromiseClaim: {
      AddCard: "Add a payment card",
      Body: "Your order came later than we said. We’re sorry, and would like to make it good: %{amount} is yours, to spend in any store.",
      Cash: "Tovo Cash",
      Claim: "Claim %{amount}",
      Claimed: "%{amount} is in your Tovo Cash",
      claimTovoCash: "Late? Claim %{amount} in Tovo Cash",
      NoCardBody:
        "Your order came later than we said, and %{amount} is yours. Tovo Cash needs a payment card to go with it: add one, and you come straight back here.",
      TryAgain: "Try again",
      UnsuccessfulClaim: "Your claim didn’t go through. Please try again.",
      WalletFailed: "We couldn’t look into your wallet.",
    },
  },
  TovoPromiseEta: { A11yLabel: "Promised for %{eta}. Tells what that means." },
};
