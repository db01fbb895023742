export default {
  TrackingScreen: {
    Title: "Orders",
    MoreOptions: "More",
    TrackingTabMenuSheet: {
      AddOrdersManually: "Add a package",
      ConnectAccounts: "Connect a mailbox",
      ViewOrderHistory: "Order history",
    },
  },
};
