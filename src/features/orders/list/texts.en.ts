export default {
  OrdersList: {
    Title: "Orders",
    PastOrders: "Past orders",
    Empty: {
      Title: "No orders yet",
      Description: "What you buy in Tovo shows up here, from the payment to your door.",
    },
  },
};
