export default {
  AddressList: {
    Header: "Use “%{searchText}”",
    EnterFullFormHeader: "Enter the address by hand",
  },
  Checkout: {
    AutoCompleteAddress: {
      Label: "Search for your address",
      Nothing: "No address found. You can enter it by hand.",
    },
  },
  Search: {
    SuggestionsFoundA11yAnnouncement: { one: "%{count} suggestion", other: "%{count} suggestions" },
  },
};
