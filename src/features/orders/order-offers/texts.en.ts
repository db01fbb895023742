export default {
  OrderManagement: {
    VisitRezeActionSection: { Title: "Visit %{rezeName}" },
    VisitRezeButtonSection: { Title: "Visit store", A11yLabel: "Visit %{rezeName}" },
    VisitExternalOrderButtonSection: { Title: "See this order on %{rezeName}" },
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
