export default {
  Account: {
    MainPage: {
      Header: { Guest: "Hello there", Settings: "Settings" },
      HeaderCards: { Saved: "Saved", Followed: "Following", Conversations: "Chats" },
      GuestUser: {
        SignInTitle: "All your shopping in one place",
        SignInContent: "Sign in to see your orders, cards and saved items on every device.",
        SignInButtonCTA: "Sign in",
      },
      PhoneVerification: {
        Title: "Is this still your phone?",
        Description: "Confirm your number to pay faster and keep your account safe.",
        CTA: "Confirm number",
        A11yHint: "Sends a code to your phone",
        CodeHint: "We’ll text you a code",
      },
      PaymentCards: { Title: "Payment cards", Manage: "Manage", ManageA11yLabel: "Manage payment cards" },
      NotLoaded: "This could not be loaded.",
      Retry: "Try again",
    },
  },
  AccountV2: {
    PasskeyNotification: { Title: "Sign in faster next time with a passkey" },
  },
};
