export default {
  Orders: {
    ExpectedOn: "Expected %{date}",
    Tracking: "Tracking",
    Status: {
      Cancelled: "Cancelled",
      Delivered: "Delivered",
      Ordered: "Ordered",
      OnItsWay: "On its way",
      OutForDelivery: "Out for delivery",
      ReadyForPickup: "Ready for pickup",
      Refunded: "Refunded",
    },
  },
  DeliveryScreen: {
    Header: {
      DeliveryStatus: {
        AttemptedDelivery: "Delivery attempted",
        Delivered: "Delivered",
        InTransit: "On its way",
        LabelCreated: "Being prepared",
        OutForDelivery: "Out for delivery",
        PickedUp: "Picked up",
        PreparingPickup: "Being prepared for pickup",
        ReadyForPickup: "Ready for pickup",
        WaitingForDetails: "Waiting for details",
      },
    },
  },
};
