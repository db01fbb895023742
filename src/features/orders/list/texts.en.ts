export default {
  OrdersHome: {
    Title: "Orders",
    Search: "Search your orders",
    MoreOptions: "More",
    ArchivedOrdersCTA: "Archived orders",
    OrdersMenuSheet: {
      ViewOrderArchive: "Archived orders",
      ConnectAccounts: "Connect a mailbox",
      AddOrdersManually: "Add a package",
    },
  },
  OrdersList: {
    PastOrders: "Past orders",
    PastOrdersCTA: "See all",
    SectionHeaderA11yLabel: "%{name}",
    EmptyOrders: {
      AddPackage: "Add a package",
      ConnectMailbox: "Connect your mailbox",
      WithMailboxToConnect: {
        Title: "No orders yet",
        Description:
          "What you buy in Tovo shows up here. Connect your mailbox, and so do orders from elsewhere.",
      },
      WithOrderSource: {
        Title: "No orders yet",
        Description: "What you buy in Tovo shows up here, and so do the orders that we find in your mailbox.",
      },
      WithoutOrderSource: {
        Title: "Every order in one place",
        SignInDescription: "Sign in to see what you have bought, and to follow it to your door.",
        SignInButton: "Sign in",
      },
    },
  },
};
