export default {
  Onboarding: {
    GetStartedCondensed: {
      Disclaimer: "By continuing, you agree to Tovo’s ",
    },
    Terms: { TermsOfService: "Terms of Service", And: " and ", PrivacyPolicy: "Privacy Policy", End: "." },
  },
  SmartOnboarding: {
    GetStarted: {
      PoweredBy: "Powered by",
      Button: "Get started",
      Title: "All your shopping,\nin one place",
      Message: "Discover stores you’ll love, keep track of every order and earn cash back.",
    },
  },
};
