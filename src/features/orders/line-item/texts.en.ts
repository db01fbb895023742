export default {
  OrderManagement: {
    LineItemCard: {
      BuyAgain: "Buy again",
      WriteReview: "Write a review",
      EditReview: "Edit review",
      Quantity: "Quantity: %{quantity}",
    },
  },
};
