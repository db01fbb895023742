export default {
  Reviews: {
    DisplayRating: {
      RatedStars: "%{stars} out of %{total} stars",
      AvgRatingMerchantProducts: "The products of %{rezeName} have %{stars} out of %{total} stars",
      Counts: "%{ratings} ratings · %{reviews} reviews",
      Thousands: "%{total}K",
      Millions: "%{total}M",
      Billions: "%{total}B",
    },
    DisplayReview: {
      TimeAgoBy: "%{dateTime} by %{reviewer}",
      TimeAgoByAnonymous: "%{dateTime}",
      AggregatesBar: "%{stars} stars: %{percentage} percent",
      DateTime: { Today: "today", Yesterday: "yesterday" },
      MerchantReply: { ReadMore: "Read the whole answer", ReadLess: "Show less" },
    },
    DisplayPage: {
      title: "Reviews",
      headerTitle: "Reviews",
      ratingsTitle: "Ratings",
      SearchPlaceholder: "Search reviews",
      moreOptions: "This review",
      reportReview: "Report this review",
      source: "From %{websiteUrl}",
      Helpful: {
        A11yLabel: {
          zero: "Helpful",
          one: "Helpful, said by %{count} shopper",
          other: "Helpful, said by %{count} shoppers",
        },
        Count: { zero: "Helpful?", one: "Helpful (%{count})", other: "Helpful (%{count})" },
      },
      alertProductNotAvailableTitle: "Not available in Tovo",
      alertProductNotAvailableMessage: "This product can’t be opened here.",
      alertProductNotAvailableButton: "OK",
      merchantReplyAlert: {
        reviewDeletedTitle: "This review is gone",
        reviewDeletedBody: "It was deleted, and the answer with it.",
        reviewDeletedButton: "OK",
        reviewEditedTitle: "This review has changed",
        reviewEditedBody: "The answer belonged to what it said before.",
        reviewEditedButton: "OK",
      },
      LearnMore: {
        Label: "Where these come from",
        Title: "About reviews",
        Subtitle: "Written by people who bought it",
        Content: "Only who has bought a product can review it. Some stores add reviews from their own site.",
      },
      Filters: {
        All: { filterTitle: "Filter" },
        Rating: { title: "Stars" },
        SortBy: {
          title: "Sort by",
          Options: {
            recommended: "Recommended",
            newest: "Newest first",
            oldest: "Oldest first",
            ratingLowestToHighest: "Lowest rating first",
            ratingHighestToLowest: "Highest rating first",
          },
        },
        Footer: { Done: "Show reviews", ResetCTA: "Reset" },
        EmptySearchAndFiltersResults: "No review says that.",
      },
    },
    ReviewsCarousel: {
      reviewItemA11yLabel: "%{reviewSnippet}. %{rating} out of %{total} stars. %{reviewerAndDateTimeLabel}",
      reviewItemA11yLabelUnknownReviewer: "%{reviewSnippet}. %{rating} out of %{total} stars. %{time}",
    },
    ReviewsSection: { viewMoreReviewsLabel: "See all reviews" },
    ReportingReviewError: "The review couldn’t be reported. Please try again.",
    Reporting: {
      Submit: "Report",
      Cancel: "Cancel",
      Reasons: {
        BullyingOrHarassment: "Bullying or harassment",
        ConflictOfInterest: "Written by someone involved",
        ExplicitContent: "Explicit content",
        FalseInformation: "It isn’t true",
        HateSpeech: "Hate speech",
        IllegalActivitiesOrUnregulatedGoods: "Illegal activities or goods",
        IntellectualPropertyInfringement: "Uses someone else’s work",
        PersonalInformation: "Gives away personal information",
        Spam: "Spam",
        Unrelated: "Isn’t about the product",
      },
      SuccessBottomSheet: {
        Title: "Thanks for telling us",
        Body: "We’ll look at it. Here’s %{tovoPoliciesLink}.",
        PolicyLink: "what reviews may say",
      },
    },
    Form: {
      Headings: {
        Write: "How do you like it?",
        Edit: "Change your review",
        ReviewStatusLineV2: "Item %{currentIndex} of %{totalItems}",
      },
      PlaceholderV2: "What should others know?",
      Submit: "Send review",
      NotFound: { Title: "Nothing to review here", Description: "It may belong to another account." },
      Validation: {
        TextLengthExceeded: { one: "%{count} character too long.", other: "%{count} characters too long." },
      },
    },
    Footer: {
      FormInfoBoxText:
        "Everyone can read it, in Tovo and at %{storeUrl}. The %{corvaneTos} and the %{corvanePolicy} apply.",
      FormInfoBoxTovoTos: "terms",
      FormInfoBoxTovoPrivacyPolicy: "privacy policy",
    },
    Success: {
      Title: "Thank you!",
      Description: "Your review helps others, and %{rezeName}.",
      Done: "Done",
      AlsoBought: "Others also bought",
    },
  },
  Products: { ReadMore: "Read more" },
  ProductCard: { RatingA11yLabel: "Rated %{averageRating} out of 5 by %{totalReviews} shoppers" },
  Store: {
    ReviewIndicator: {
      visitAllReviewsA11yLabel: "See all reviews",
    },
  },
};
