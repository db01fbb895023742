/**
 * English texts for the toasts that pushes raise while the app is open; the push tests look for
 * several of them word for word, so both change together.
 */
export default {
  Products: {
    Drops: {
      SnackBar: {
        Fallback: {
          TitleAccessGranted: "The drop is open to you",
          TitleDropLive: "The drop is live",
        },
      },
    },
  },
  Toasts: {
    BackInStock: { CTA: "View" },
    PriceDrop: { CTA: "View" },
    SearchingOrders: {
      OrdersFound: { Title: "We found your orders", Subtitle: "They’re in your list now." },
      OrdersNotFound: { Title: "No orders found", Subtitle: "Another mailbox may have them." },
      ViewCTA: "View",
    },
  },
};
