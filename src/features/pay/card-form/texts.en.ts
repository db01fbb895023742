export default {
  Pay: {
    AddPaymentCard: {
      CardNumber: "Card number",
      Expiry: "Expiry",
      VerificationCode: "Security code",
      Name: "Name on card",
    },
  },
  Checkout: {
    AddACard: {
      ActionableError: {
        InvalidNumber: "Check the card number.",
        InvalidDate: "Check the expiry date.",
        ExpiredDate: "This card has expired. Try another one.",
        InvalidVerificationValue: "Check the security code.",
        InvalidName: "Enter the name as it is on the card.",
        OnlyDebitCardAllowed: "Only debit cards can be used here.",
        UnspecifiedIssue: "This card couldn’t be checked. Look over its details and try again.",
      },
      Error: {
        NotSupported: "%{rezeName} doesn’t take this kind of card.",
        Throttle: "There were too many tries. Wait a moment and try again.",
        TooManyCards: "You have %{maxUserCards} cards already. A wallet can’t hold more.",
        General: "This card couldn’t be added. Try again, or use another one.",
        AuthenticationFailure: "Your bank didn’t confirm that it’s you. Try again, or use another card.",
      },
    },
  },
};
