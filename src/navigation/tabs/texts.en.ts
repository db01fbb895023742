export default {
  MainNavigationTabs: {
    Home: "Home",
    Categories: "Categories",
    Search: "Search",
    Threads: "Chats",
    Orders: "Orders",
    Account: "Account",
    Cart: "Cart",
    CloseCart: "Keep shopping",
  },
};
