export default {
  FeedCards: {
    ThreadTitle: "Conversation",
    OrderTracker: { Title: "Your orders", Subtitle: "See where your packages are" },
  },
};
