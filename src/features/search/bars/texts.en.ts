export default {
  TovoAssistant: {
    OpenShoppingAssistant: "Open the shopping assistant",
    WemboButtonLabel: "Ask the shopping assistant",
  },
};
