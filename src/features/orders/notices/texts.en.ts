export default {
  Orders: { Notifications: { AccountDisconnected: "Needs your attention" } },
  NotificationStack: {
    HideButtonLabel: "Show less",
    ClearAllButtonLabel: "Clear all",
    ClearButtonLabel: "Clear",
    OpenLabel: { one: "Show %{count} notice", other: "Show all %{count} notices" },
  },
};
