export default {
  GenderPreferences: {
    Title: "What do you shop for?",
    Message: "We’ll show you more of it. Choose as many as you like.",
    Female: "Women’s",
    Male: "Men’s",
    Neutral: "Unisex",
    Continue: "Continue",
    Skip: "Skip",
  },
  Onboarding: {
    GetStartedCondensed: {
      Disclaimer: "By continuing, you agree to Tovo’s ",
    },
    Terms: { TermsOfService: "Terms of Service", And: " and ", PrivacyPolicy: "Privacy Policy", End: "." },
  },
  SmartOnboarding: {
    Welcome: "Welcome",
    GetStarted: {
      PoweredBy: "Powered by",
      Button: "Get started",
      Title: "All your shopping,\nin one place",
      Message: "Discover stores you’ll love, keep track of every order and earn cash back.",
    },
  },
  Toasts: {
    ProcessOrder: {
      Loading: "Getting your order…",
      Success: "Your order is here",
      SuccessWithStore: "Your order from %{store} is here",
      Error: "We couldn’t add your order.",
    },
  },
};
