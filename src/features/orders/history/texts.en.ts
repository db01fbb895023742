export default {
  OrderHistory: {
    Title: "Order history",
    FetchMore: { Error: "Your older orders could not be loaded." },
    InformationPrice: { Items: { one: "%{count} item", other: "%{count} items" } },
    Status: { Unknown: "Status unknown" },
    OverflowMenu: {
      Title: "More",
      Items: { ConnectAccounts: "Connect a mailbox", ViewOrderArchive: "Archived orders" },
    },
    AccountSection: {
      ConnectAccountsBanner: {
        Title: "Missing an order?",
        Description: "Connect your mailbox, and orders from elsewhere join these.",
      },
    },
    NoOrders: {
      Title: "No orders yet",
      Description: "Whatever you buy is kept here. Connect your mailbox, and so are orders from elsewhere.",
      Actions: { ConnectAccounts: "Connect your mailbox" },
    },
  },
};
