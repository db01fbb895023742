export default {
  Products: {
    Drops: {
      EnterDropButton: {
        Text: "Enter the drop",
        ConsentText: "%{rezeName} may send me news and offers.",
        ConsentPrivacyButton: "Privacy policy",
      },
      RegistrationInfo: {
        Checking: { Description: "Sending your registration…" },
        Pending: {
          Title: "You’re almost in",
          Description: "The store is looking at your registration. This can take a while.",
        },
        Registered: {
          Title: "You’re in",
          DescriptionBold: "We’ll tell you when it starts.",
          Description: "Be here on %{date}.",
          NotificationBold: "Don’t miss the start.",
          NotificationUndetermined: "Let us tell you when the drop opens.",
          NotificationRejected:
            "Allow notifications in your settings, and we’ll tell you when the drop opens.",
          CTANotifications: "Turn on notifications",
          CTASettings: "Open settings",
        },
        Rejected: {
          Title: "You’re not in this time",
          Description: "%{rezeName} couldn’t accept your registration.",
          CTA: "Try again",
        },
        Refused: {
          NotActive: "Registration isn’t open yet. Please come back later.",
          NotFound: "This drop takes no registrations any more.",
          Closed: "Registration has just closed.",
          NotVerified: "Confirm your email address first, and then register.",
          Other: "We couldn’t register you. Please try again.",
        },
        Closed: {
          Title: "Registration is closed",
          Description: "%{reze} takes no more registrations for this drop.",
        },
      },
    },
  },
};
