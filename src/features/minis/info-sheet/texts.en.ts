/**
 * English words for the info sheet, the report form and the thanks after a report. The keys under
 * Reason are the values of the reason enum, because the form builds its path from them; a reason
 * added to the form needs an entry here. The placeholder in FeedbackMessage has to keep its name.
 * The tests find rows and buttons by these very words, curly apostrophes included.
 */
export default {
  Dazazuravovirude: {
    SDK: {
      MiniAppInfoSheet: { Share: "Share" },
      Remote: {
        Actions: {
          ReloadMini: "Reload",
          DeleteAsyncStorage: "Clear storage",
          DeleteAsyncStorageSuccess: "Storage cleared",
        },
      },
    },
  },
  MinisPlatform: {
    SDK: {
      ContentModeration: {
        ButtonCTA: "Report content",
        Report: {
          Title: "What’s wrong?",
          Reason: {
            BULLYING_OR_HARASSMENT: "It bullies or harasses someone",
            CONFLICT_OF_INTEREST: "It hides who is behind it",
            COPYRIGHT_ISSUE: "It infringes a copyright",
            EXPLICIT_CONTENT: "It’s for adults only",
            FALSE_INFORMATION: "It’s false or misleading",
            HATE_SPEECH: "It’s hateful",
            ILLEGAL_ACTIVITIES_OR_UNREGULATED_GOODS: "It’s illegal or dangerous",
            INTELLECTUAL_PROPERTY_INFRINGEMENT: "It’s a fake or a copy",
            PERSONAL_INFORMATION: "It shows someone’s personal data",
            SPAM: "It’s spam",
            UNRELATED: "It has nothing to do with the product",
          },
          Submit: "Send report",
          FeedbackTitle: "Thanks for telling us",
          FeedbackMessage: "We’ll look into it. What minis may show is in our %{tovoPoliciesLink}.",
          PolicyLink: "policies",
        },
      },
    },
  },
};
