export default {
  Boosts: {
    BoostedShops: {
      ActivityButtonA11y: "Tovo Cash activity",
      CollapsedTitleExclusiveOffers: "Exclusive offers",
      CollapsedSubtitleExclusiveOffers: "More from your Tovo Cash",
    },
    Offers: {
      Expiration: {
        Updated:
          "%{formattedExpiringSoonCash} of your Tovo Cash ends soon, the first of it %{formattedShortExpirationDate}",
      },
    },
  },
  TovoCash: {
    ExclusiveOffersEmpty: {
      NotAvailable: "No exclusive offers right now",
      Details: "Shoppers who are signed in see new ones here as soon as shops have them.",
      NotAvailableCTA: "Start shopping",
    },
    Offers: {
      NoneUnderFilter: "Nothing here right now",
      TryAnother: "There are offers under the other filters.",
    },
  },
};
