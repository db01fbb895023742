export default {
  Reviews: {
    DisplayRating: {
      RatedStars: "%{stars} out of %{total} stars",
      Thousands: "%{total}K",
      Millions: "%{total}M",
      Billions: "%{total}B",
    },
  },
  Store: {
    ReviewIndicator: {
      visitAllReviewsA11yLabel: "See all reviews",
    },
  },
};
