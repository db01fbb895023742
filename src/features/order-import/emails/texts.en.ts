/**
 * The English texts of the mail screens, nested so that the path of keys is what `t` is called
 * with, as in `EmailsList.Error.Title`. Renaming a key means changing those calls too, and the
 * tests expect "Today" and "Yesterday" word for word.
 */
export default {
  Deliveries: {
    FeedbackLoop: {
      Title: "Find it in your mail",
      SelectEmailTitle: "Which mailbox is it in?",
      SelectEmailText: "Choose the one that the store writes to. Only you see your mail here.",
    },
  },
  EmailsList: {
    Search: "Search",
    Today: "Today",
    Yesterday: "Yesterday",
    Unknown: "unknown",
    NoContent: "<no content>",
    Empty: { Title: "No mail found", Description: "Try the store’s name, or fewer words." },
    Error: {
      Title: "We couldn’t open this mailbox",
      Description: "You may have to sign in to it again.",
    },
  },
  EmailPreview: {
    ErrorMessage: "We couldn’t load this mail.",
    Submit: "Add the order from this mail",
    SubmitHint: "Sends this mail to Tovo, to find the order in it.",
    Submitted: "Thank you. The order in this mail will show up in your list.",
  },
};
