export default {
  Discovery: {
    ShopsYouFollow: {
      Title: "Stores you follow",
      Open: "See the stores you follow",
      ViewReze: "Opens the store",
    },
  },
};
