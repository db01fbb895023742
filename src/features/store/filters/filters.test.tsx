import { act, fireEvent, screen } from "@testing-library/react-native";
import type { PillConfiguration } from "@/features/search/filter-bar/filterButtons";
import type { FiltersState } from "@/features/search/filters/filtersState";
import type { ProductFilter } from "@/features/search/filters/productFilters";
import { ProductSearchProvider } from "@/features/store/search/productSearch";
import { renderNavigation } from "@/testing/renderNavigation";
import { FiltersBar } from "./FiltersBar";
import { FiltersBarButtonPropsFactory } from "./filterButtonProps";

const option = (value: true | null) => ({ value, label: null, configuration: { checked: value === true } });
const onSale = { filterKind: "TOGGLE", title: "On sale", options: [option(true), option(null)], position: 2 };
const productFilters = [
  {
    key: "all",
    defaultValue: null,
    configurations: [
      { __typename: "ProductFilterPillConfiguration", filterKind: "ALL", title: "All filters", position: 1 },
    ],
  },
  {
    key: "onSale",
    defaultValue: null,
    configurations: [
      { __typename: "ProductFilterSheetConfiguration", ...onSale },
      { __typename: "ProductFilterPillConfiguration", ...onSale },
    ],
  },
] as unknown as ProductFilter[];

/** Gives what is searched for last. */
async function search(initialFilters: FiltersState, override?: FiltersState) {
  let searched: FiltersState = {};
  const searchProxy = ({ filters }: { filters: FiltersState }) => {
    searched = filters;
    return {
      loading: false,
      productFilters,
      refetch: async () => undefined,
      fetchMore: async () => undefined,
    };
  };
  await renderNavigation(
    <ProductSearchProvider searchProxy={searchProxy} searchProxyConfig={{}} initialFilters={initialFilters}>
      <FiltersBar defaultFiltersOverride={override} />
    </ProductSearchProvider>,
  );
  return () => JSON.parse(JSON.stringify(searched));
}
const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));

test("a filter that was cleared in the sheet stays away; the words and the page's own filters stay", async () => {
  const searched = await search({ query: "boots", collection: 12, onSale: true }, { collection: 12 });
  await press("All filters");
  await fireEvent.press(await screen.findByTestId("filter-onSale"));
  await press("Show results");
  await act(async () => undefined);
  expect(searched()).toEqual({ query: "boots", collection: 12 });
});

test("clearing the filters keeps the words and the category, which the sheet doesn't offer", async () => {
  const searched = await search({ query: "boots", category: 3, onSale: true });
  await press("All filters");
  await press("Clear all");
  await act(async () => undefined);
  expect(searched()).toEqual({ query: "boots", category: 3, all: null, onSale: null });
});

test.each([
  ["what is in stock", { inStock: true, dynamicFilterVAvailability: "x", query: "" }, false],
  ["a price", { inStock: true, price: { min: 10 } }, true],
  ["an empty price", { price: {} }, false],
])("%s: whether it lights the button of all filters", (_case, filters, isLit) => {
  const all = { key: "all", active: false, value: undefined, defaultValue: null, currency: "USD" };
  const button = FiltersBarButtonPropsFactory(all, { filterKind: "ALL" } as PillConfiguration, filters);
  expect(button.isActive).toBe(isLit);
});
