export default {
  Pay: {
    PaymentCard: {
      Expires: "Expires",
      CardholderName: "Cardholder",
      VirtualCard: {
        Amount: "Balance",
        CardAccessibilityText: "Card %{lastDigits} of %{name}, good until %{expiryMonth} %{expiryYear}",
        For: "For",
      },
    },
  },
};
