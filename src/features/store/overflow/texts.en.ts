export default {
  Store: {
    Overflow: {
      OpenA11yLabel: "More about this store",
      CloseA11yLabel: "Close the menu",
      Share: "Share",
      ShareA11yLabel: "Share this store",
    },
  },
};
