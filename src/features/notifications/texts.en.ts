export default {
  NotificationsCenter: {
    Title: "Notifications",
    TodayGroupTitle: "Today",
    EarlierGroupTitle: "Earlier",
    OlderGroupTitle: "Older",
    Unread: "New",
    ClearLabel: "Clear",
    Empty: {
      Title: "Nothing new",
      Description: "News about your orders and what you saved will be here.",
    },
  },
  Notifications: {
    Buttons: {
      Confirm: "Confirm",
      Deny: "Deny",
      Stars: { one: "%{count} star", other: "%{count} stars" },
    },
    Settings: {
      Title: "Notifications",
      Off: {
        Title: "Notifications are turned off",
        Ask: "Turn them on to hear of what you choose here.",
        OpenSettings: "Allow them in your phone’s settings to hear of what you choose here.",
      },
    },
    EducationalPrompt: {
      Title: "Hear when the price drops",
      Message: "We’ll let you know when something you saved is on sale or back in stock.",
      Allow: "Turn on notifications",
      Later: "Not now",
    },
  },
};
