export default {
  Reviews: {
    DisplayRating: {
      Thousands: "%{total}K",
      Millions: "%{total}M",
      Billions: "%{total}B",
      RatedStars: "%{stars} out of %{total} stars",
      AvgRatingMerchantProducts: "The products of %{rezeName} have %{stars} out of %{total} stars",
      Ratings: { one: "%{total} rating", other: "%{total} ratings" },
      Reviews: { one: "%{total} review", other: "%{total} reviews" },
    },
  },
  ProductCard: { RatingA11yLabel: "Rated %{averageRating} out of 5 by %{totalReviews} shoppers" },
  Store: {
    ReviewIndicator: {
      visitAllReviewsA11yLabel: "See all reviews",
    },
  },
};
