export default {
  Home: {
    TermsOfServiceAndPrivacyPolicy: {
      title: "Our terms have changed",
      body: "Please take a look at our new {terms} and {privacy}. They apply when you go on using Tovo.",
      terms: "Terms of Service",
      privacy: "Privacy Policy",
      defaultCTA: "Got it",
      CTAA11yLabel: "Got it, close the notice about our terms",
    },
  },
};
