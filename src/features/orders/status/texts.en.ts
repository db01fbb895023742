export default {
  Orders: {
    ExpectedOn: "Expected %{date}",
    Tracking: "Tracking",
    Status: {
      AttemptedDelivery: "Delivery attempted",
      BoughtInStore: "Bought in the store",
      Cancelled: "Cancelled",
      Delayed: "Delayed",
      Delivered: "Delivered",
      Ordered: "Ordered",
      OnItsWay: "On its way",
      OutForDelivery: "Out for delivery",
      PartlyDelivered: "Partly delivered",
      PartlyRefunded: "Partly refunded",
      PickedUp: "Picked up",
      ReadyForPickup: "Ready for pickup",
      Refunded: "Refunded",
      Returned: "Returned",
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
