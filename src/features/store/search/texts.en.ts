export default {
  Store: {
    Search: { Open: "Search in this store", Placeholder: "Search", PlaceholderIn: "Search %{rezeName}" },
  },
};
