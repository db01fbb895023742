export default {
  NotificationsCenter: { Title: "Notifications" },
  Notifications: {
    Buttons: {
      Confirm: "Confirm",
      Deny: "Deny",
      Stars: { one: "%{count} star", other: "%{count} stars" },
    },
    EducationalPrompt: {
      Title: "Hear when the price drops",
      Message: "We’ll let you know when something you saved is on sale or back in stock.",
      Allow: "Turn on notifications",
      Later: "Not now",
    },
  },
};
