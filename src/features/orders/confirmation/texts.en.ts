export default {
  Checkout: {
    OrderConfirmation: {
      Header: {
        Title: "Thanks for your order",
        Description: "Order %{orderNumber}",
        ReferralOrder: "You ordered at %{rezeDomain}",
        Copied: "Order number copied",
      },
      OrderDetails: {
        OrderReceiptCTA: "View receipt",
        ShippingTitle: "Ships to",
        DeliveryTitle: "Delivery",
        PickUpTitle: "Pick up at",
        PickUpInstructions: {
          Title: "How to pick it up",
          NotificationInstruction: "We’ll let you know as soon as it’s ready.",
          PickupLocationInstruction: "Go to %{pickupLocation}.",
          QRCodeInstruction: "Show the QR code of your order there.",
        },
      },
      PriceDetails: { TotalTitle: "Total", TovoCashTitle: "Tovo Cash" },
      Fallback: {
        ErrorTitle: "Your order is placed",
        ErrorMessage: "We can’t show it yet. You’ll find it in your orders, and a confirmation in your mail.",
      },
    },
  },
};
