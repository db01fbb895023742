export default {
  OrderManagement: {
    LoadingSkeletonLabel: "Loading your order",
    NotFound: {
      Title: "This order isn’t here",
      Description: "It may belong to another account, or have been removed.",
      Import: "Look for it in your mail",
    },
  },
};
