export default {
  Toasts: {
    Error: { GenericNetworkConnection: "You seem to be offline. Check your connection and try again." },
  },
};
