export default {
  Countdown: {
    ExpiresSoon: "Expiring soon",
    DaysLeft: { one: "%{count} day left", other: "%{count} days left" },
  },
  MinisPlatform: {
    EntryPoints: {
      EventCard: {
        Subscribe: "Notify me",
        Unsubscribe: "Turned on",
        SubscribeA11yLabel: "Notify me of %{title}",
        UnsubscribeA11yLabel: "No longer notify me of %{title}",
        Errors: { Generic: "That didn’t work. Please try again." },
        RequestPermissionAlert: {
          Title: "Notifications are off",
          Message: "To hear when it starts, allow notifications in your phone’s settings.",
          PositiveText: "Open settings",
          NegativeText: "Not now",
        },
        UnsubscribeFromEventBottomSheet: {
          Title: "Don’t want to hear of it?",
          Body: "We won’t tell you when it starts.",
          CTALabel: "Turn off",
          CTALabelA11yLabel: "Turn off notifications of this event",
          DismissIconA11yLabel: "Keep notifications on",
        },
      },
      Item: {
        NotInterested: "Not interested",
        Report: "Report",
        PictureA11yLabel: "Picture",
        VideoA11yLabel: "Video",
        VideoByA11yLabel: "Video by %{name}",
      },
      ImageCollection: { DefaultSectionTitle: "As others show it" },
      ProductMediaCollectionSection: {
        CallToActionButtonText: "View all",
        CallToActionButtonAccessibilityLabel: "View all of this collection",
      },
      VideoCollection: { DefaultSectionTitle: "Videos" },
    },
  },
};
