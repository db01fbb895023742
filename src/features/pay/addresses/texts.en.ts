export default {
  BuyerAddress: {
    AddAddress: "Add an address",
    EmptyState: {
      Title: "No addresses yet",
      Description: "With an address you see what can be sent to you.",
    },
  },
};
