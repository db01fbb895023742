export default {
  Store: { SearchBar: { SimilarToPlaceholder: "Similar to" } },
  TovoAssistant: {
    OpenShoppingAssistant: "Open the shopping assistant",
    WemboButtonLabel: "Ask the shopping assistant",
  },
};
