export default {
  MinisPlatform: {
    Consent: {
      Agree: "Agree and open",
      AgreeA11yLabel: "Agree and open. %{name} can then use %{description}",
      NotNow: "Not now",
      PrivacyPolicy: "privacy policy",
      ScopeDescription: {
        OpenID: "who you are, without your name",
        Orders: "your orders",
        ProductList: "your lists",
        ProductListItemWrite: "changes to what your lists hold",
        ProductListRead: "your lists",
        ProductListWrite: "changes to your lists",
        ProductsRecentRead: "products you looked at",
        ProductsRecommendationsRead: "products we recommend to you",
        Profile: "your name, contact details and shopping interests",
        ShopsFollows: "the shops you follow",
        ShopsFollowsRead: "the shops you follow",
        ShopsFollowsWrite: "changes to the shops you follow",
        ShopsRecentRead: "shops you visited",
        ShopsRecommendationsRead: "shops we recommend to you",
        UserSettingsRead: "your name and photo",
      },
      Terms: "By opening %{name} you accept the %{terms} and the %{privacyPolicy}.",
      TermsOfService: "terms of service",
      Title: "%{name} would like to use",
      TitleWithoutScopes: "Before you open %{name}",
    },
    RuntimeConsent: {
      Allow: "Allow",
      Orders: {
        Body: "It can then see what you bought, and from which stores. We’ll ask you again in 30 days.",
        Title: "Let %{name} read your orders?",
      },
      Refuse: "Don’t allow",
    },
  },
};
