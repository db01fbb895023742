export default {
  LocalizedErrorMessage: {
    DeviceNotEligible: "This device can’t pay in the app. %{link}",
    ContactSupportLink: "Contact support",
  },
  Cart: {
    LocalizedErrorMessage: {
      CartUnavailable: "This cart can’t be paid right now. Please try again.",
      DeviceNotEligible: "This device can’t pay in the app.",
      ProductNotEligible: "This product can’t be bought in the app.",
      PurchaseLimitExceeded: "You’ve reached the limit for this item.",
    },
  },
};
