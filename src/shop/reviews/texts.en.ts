export default {
  Reviews: {
    DisplayRating: {
      Thousands: "%{total}K",
      Millions: "%{total}M",
      Billions: "%{total}B",
    },
  },
  ProductCard: { RatingA11yLabel: "Rated %{averageRating} out of 5 by %{totalReviews} shoppers" },
  Store: {
    ReviewIndicator: {
      visitAllReviewsA11yLabel: "See all reviews",
    },
  },
};
