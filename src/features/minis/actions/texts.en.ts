export default {
  MinisPlatform: {
    SDK: {
      BuyProduct: {
        NoProductReturnFromApiError: "This product isn’t available any more.",
      },
    },
  },
};
