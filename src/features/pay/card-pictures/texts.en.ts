export default {
  Pay: {
    PaymentCard: {
      Expires: "Expires",
      CardholderName: "Cardholder",
      VirtualCard: {
        Amount: "Balance",
        CardAccessibilityText: "Card for %{name} %{lastDigits} %{expiryMonth} %{expiryYear}",
        For: "For",
      },
    },
  },
};
