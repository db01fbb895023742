export default { Filters: { FilterValues: { Default: "Any" } } };
