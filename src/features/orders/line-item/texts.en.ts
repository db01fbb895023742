export default {
  OrderManagement: {
    LineItemCard: {
      BuyAgain: "Buy again",
      WriteReview: "Write a review",
      EditReview: "Edit your review",
      Quantity: "Quantity: %{quantity}",
    },
  },
};
