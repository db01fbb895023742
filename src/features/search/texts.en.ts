export default { Search: { Placeholder: "Search for anything" } };
