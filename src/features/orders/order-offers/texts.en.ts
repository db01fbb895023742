export default {
  OrderManagement: {
    OrderContactRezeActionSection: { Title: "Contact %{rezeName}" },
    VisitRezeActionSection: { Title: "Visit %{rezeName}" },
    VisitRezeButtonSection: { Title: "Visit store", A11yLabel: "Visit %{rezeName}" },
    VisitExternalOrderButtonSection: { Title: "See this order on %{rezeName}" },
    Installments: {
      ActionButton: "See your plan",
      ActionButtonA11yLabel: "See your payment plan",
      ActionButtonA11yHint: "Opens its payments and terms",
      Error: {
        Title: "Your payment plan didn’t load",
        GenericDescription: "The lender isn’t answering right now. Your plan goes on as agreed.",
        Retry: "Try again",
      },
    },
    SubscriptionsSection: { A11yLabel: "Your subscription with %{rezeName}" },
    OfferCard: { Code: "Code %{code}", Button: "Shop now" },
  },
  OrderFirstOrderDetails: {
    SubscriptionMerchant: {
      Title: "Your %{storeName} subscription",
      Login: "Change or pause it in your account with %{storeName}.",
      CTAText: "Open %{storeUrl}",
    },
  },
  TovoCashOfferCard: {
    ClaimError: "That didn’t work. Please try again.",
    ClaimSuccess: "Added to your Tovo Cash",
    CampaignDisclaimer: "By claiming you agree to the %{terms}.",
    TermsAndConditionsLink: "terms",
  },
};
