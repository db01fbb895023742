export default {
  OrdersSearch: {
    Hint: "Search by store, product, order number or tracking number.",
    NothingFound: {
      Title: "Nothing found for “%{searchQuery}”",
      Description: "Try the name of the store, or a single word of the product.",
    },
  },
};
