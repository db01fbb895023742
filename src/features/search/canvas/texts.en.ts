export default {
  ProductCanvas: {
    Card: { A11yLabel: "More like %{query}", Title: "More like this" },
    EmptyState: { Title: "Nothing found", Message: "There are no products like “%{query}” yet." },
    Error: { Title: "The products couldn’t be loaded" },
    Regions: { A11yLabel: "Go to" },
    Search: {
      Open: "Search",
      Placeholder: "Search Products",
      Submit: "Submit keyword",
      Dismiss: "Dismiss search",
    },
  },
  Products: { Header: { CloseA11yLabel: "Close" } },
};
