export default {
  OrderManagement: {
    LoadingSkeletonLabel: "Loading your order",
    NotificationWinback: {
      Title: "Know when it arrives",
      Text: "Turn on notifications to hear how far your order is.",
    },
    NotFound: {
      Title: "This order isn’t here",
      Description: "It may still be on its way into the app, or have been deleted.",
    },
  },
};
