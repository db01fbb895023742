export default {
  TrackingScreen: {
    SwipeActions: {
      DeliveryArchive: "Archive",
      DeliveryMarkAsDelivered: "Delivered",
      DeliveryMarkAsPickedUp: "Picked up",
    },
  },
  Threads: {
    DeleteThreadSheet: {
      Title: "Delete this chat?",
      Body: "You won’t be able to read it or continue it afterward.",
      Button: "Delete chat",
    },
  },
};
