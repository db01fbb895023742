export default {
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
