export default {
  Threads: {
    Title: "Chats",
    OpenThreadsA11yLabel: "Threads",
    NewThreadA11yLabel: "New chat",
    RateConversationA11yLabel: "Rate conversation",
    CloseRatingA11yLabel: "Close the rating",
    Sources: "Sources",
    Error: {
      CartNotFound: "We can’t find this cart. Add the product again.",
    },
    Empty: {
      Title: "No chats yet",
      Description: "Ask for what you need in your own words. You’ll find the answers here.",
      Start: "Start a chat",
    },
    Tabs: {
      Conversation: "Chat",
      Search: "Search",
    },
  },
  ConversationRating: {
    Title: "Rate this chat",
    OverallScore: {
      Label: "How was it overall?",
      Poor: "Poor",
      Satisfactory: "Fine",
      Good: "Good",
    },
    ReasonLabel: "What made it so? (optional)",
    Safety: {
      Label: "Safety",
      Description: "Was everything that was said and shown appropriate?",
      Inappropriate: "Inappropriate",
      Appropriate: "Appropriate",
    },
    Relevance: {
      Label: "Relevance",
      Description: "Did the answers fit what you asked for?",
      Poor: "Hardly",
      Satisfactory: "Partly",
      Good: "Well",
    },
    Submit: "Send rating",
    SubmitSuccess: "Thanks for your rating",
    SubmitError: "Your rating wasn’t saved. Try again.",
  },
  ProductFeedback: {
    Title: "Which of these fit?",
    A11y: {
      ThumbsUp: "This one fits",
      ThumbsDown: "This one doesn’t fit",
    },
    TextLabel: "Anything else? (optional)",
    Submit: "Send",
    SubmitSuccess: "Thanks for telling us",
    SubmitError: "That wasn’t sent. Try again.",
  },
};
