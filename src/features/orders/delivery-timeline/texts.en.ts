export default {
  DeliveryScreen: {
    DeliveryProgress: {
      Header: "On its way to you",
      FutureDelivery: "Expected delivery",
      ViewAllActivity: "See everything",
      Empty: "The carrier hasn’t told us anything yet. It will show here.",
    },
  },
};
