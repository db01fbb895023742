export default { Filters: { Category: { RootRowTitle: "All categories" } } };
