export default {
  OrdersList: {
    Title: "Orders",
    PastOrders: "Past orders",
    ItemCount: { one: "1 item", other: "%{count} items" },
    OrderStatus: {
      Cancelled: "Cancelled",
      Delivered: "Delivered",
      Ordered: "Ordered",
      OnItsWay: "On its way",
      OutForDelivery: "Out for delivery",
      ReadyForPickup: "Ready for pickup",
      Refunded: "Refunded",
    },
    Package: "Package",
    Empty: {
      Title: "No orders yet",
      Description: "What you buy in Tovo shows up here, from the payment to your door.",
    },
  },
};
