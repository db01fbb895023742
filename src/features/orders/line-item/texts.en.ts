export default {
  OrderManagement: {
    LineItemCard: {
      WriteReview: "Write a review",
      EditReview: "Edit your review",
      Quantity: "Quantity: %{quantity}",
    },
  },
};
