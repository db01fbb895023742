export default {
  DeliveryScreen: {
    DeliveryProgress: {
      Header: "Its journey",
      FutureDelivery: "Expected delivery",
      ViewAllActivity: "See everything",
      Empty: "The carrier hasn’t told us anything yet. It will show here.",
    },
  },
};
