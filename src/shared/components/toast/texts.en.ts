export default {
  Toasts: {
    LinkCopied: "Link copied",
    Error: { GenericNetworkConnection: "You seem to be offline. Check your connection and try again." },
  },
};
