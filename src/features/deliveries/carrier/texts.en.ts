export default {
  DeliveryScreen: {
    Carrier: { Copy: "Copy the tracking number", Copied: "Tracking number copied" },
    Pickup: {
      Title: "Pick it up here",
      Map: "Show it on a map",
      CodeA11yLabel: "QR code to show at the counter",
      OrderNumber: "Order %{orderNumber}",
      HowTo: "How it works",
    },
  },
};
