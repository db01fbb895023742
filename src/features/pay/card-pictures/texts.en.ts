export default {
  Pay: {
    PaymentCard: {
      Expires: "Expires",
      CardholderName: "Cardholder",
      VirtualCard: {
        Amount: "Balance",
        CardAccessibilityText: "%{name}’s card %{lastDigits} %{expiryMonth} %{expiryYear}",
        For: "For",
      },
    },
  },
};
