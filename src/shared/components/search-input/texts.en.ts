export default {
  SearchInput: { ClearA11yLabel: "Clear the search" },
};
