export default {
  LocalizedErrorMessage: {
    DeviceNotEligible: "This device can’t pay in the app. %{link}",
    ContactSupportLink: "Contact support",
  },
  Cart: {
    LocalizedErrorMessage: {
      CartUnavailable: "This cart can’t be paid right now. Please try again.",
      DeviceNotEligible: "This device can’t pay in the app.",
      ProductNotEligible: "This product can’t be bought in the app.",
      PurchaseLimitExceeded: "You have bought as many of these as you may.",
    },
  },
  Checkout: {
    ReviewAndPay: {
      Title: "Checkout",
      Leave: {
        Title: "Your payment is on its way",
        Message: "If you leave now, your order may still be placed. You’ll find it in your orders.",
        Stay: "Stay",
        Leave: "Leave",
      },
    },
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
  Handoff: { Default: { Title: "Continue in Tovo" } },
};
