export default {
  Modals: {
    DeliveryLinkGmailUpsell: {
      Title: "See the next one coming, too",
      Body: "Connect your Gmail. Tovo finds your orders in it, whichever store they are from, and follows them to your door.",
      Positive: "Connect Gmail",
      Dismiss: "Not now",
    },
  },
};
