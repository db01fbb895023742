export default {
  Toasts: { AccountAdded: "Your mailbox is connected. Its orders will show up soon." },
  ConnectEmailBanner: {
    Title: "Bought something elsewhere?",
    Text: "Connect your mailbox, and those orders come by themselves.",
  },
  ConnectEmailSheet: {
    Title: "Every package in one place",
    Text: "Connect your mailbox. Tovo finds your orders in it, whichever store they are from, and follows them to your door.",
    Gmail: "Connect Gmail",
    Outlook: "Connect Outlook",
    Privacy: "Tovo can read your mail, but not send or delete it.",
    OtherWays: "Other ways to track",
    OtherWaysToTrack: {
      Title: "Other ways to track",
      EmailTitle: "Forward the mail about an order",
      EmailText: "Send it on to your own Tovo address, and the order shows up in your list.",
      ManualTitle: "Add a package by hand",
      ManualText: "All it takes is the tracking number.",
      DoneButton: "Got it",
    },
  },
};
