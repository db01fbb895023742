export default {
  OrderManagement: {
    LoadingSkeletonLabel: "Loading your order",
    NotFound: {
      Title: "This order isn’t here",
      Description: "It may still be on its way into the app, or have been deleted.",
    },
  },
};
