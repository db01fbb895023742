import { sharedSlot } from "@/core/state/sharedState";
import { PayAddressContext, useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { renderApp } from "@/testing/renderApp";
import { type FiltersState, getSelectedFilterCount, isEqualFilter } from "./filtersState";
import {
  getFiltersWithChipConfig,
  getOrderedFilters,
  getPillConfiguration,
  getSheetConfiguration,
  getToggledValue,
  mergeUpdatedFilterOptions,
  type ProductFilter,
} from "./productFilters";
import { serializeFiltersV2, serializeFiltersV2ForLogger } from "./serializeFilters";
import { useDefaultFilters } from "./useDefaultFilters";

const canada = { code: "CA", name: "Canada" };
const shoes = { categoryGid: "gid://corvane/ProductCategory/12", name: "Shoes", hasChildren: true };

test("filters reach the server in one order, without what is no filter", () => {
  const filters: FiltersState = {
    shipsTo: canada,
    query: "boots",
    selectedAddressId: "a1",
    colors: undefined,
    gender: null,
    category: shoes,
    inStock: true,
  };
  const serialized = serializeFiltersV2(filters);
  expect(serialized).toEqual([
    { key: "category", value: { categoryGid: shoes.categoryGid } },
    { key: "gender", value: null },
    { key: "inStock", value: true },
    { key: "shipsTo", value: { useDefault: false, address: { country: "CA" } } },
  ]);
  expect(serializeFiltersV2({ shipsTo: null, category: 12 })).toEqual([
    { key: "category", value: 12 },
    { key: "shipsTo", value: { useDefault: true } },
  ]);
  expect(serializeFiltersV2ForLogger(serialized.slice(1, 3), "PRICE_LOW")).toBe(
    '{"sortBy":"PRICE_LOW","gender":null,"inStock":true}',
  );
});

test.each<[FiltersState, FiltersState, boolean]>([
  [{ network: "OUT_OF_NETWORK" }, {}, true],
  [{ network: "IN_NETWORK" }, { network: "IN_NETWORK_WITH_FALLBACK" }, true],
  [{ network: "IN_NETWORK" }, { network: "ALL" }, false],
  [{ inStock: true, colors: undefined }, { inStock: true }, true],
  [{ shipsTo: null }, {}, false],
  [{ shipsTo: canada }, { shipsTo: { ...canada } }, true],
  [{ colors: ["red", "blue"] }, { colors: ["blue", "red"] }, false],
])("%j and %j are the same filters: %s", (one, other, expected) => {
  expect(isEqualFilter(one, other)).toBe(expected);
});

test("what narrows nothing is not counted as a filter", () => {
  expect(
    getSelectedFilterCount({ query: "", inStock: true, colors: [], price: { min: 10 }, ratings: 0 }),
  ).toBe(2);
});

const option = (label: string, value: unknown, checked: boolean | null = null) =>
  ({ label, value, configuration: checked === null ? null : { checked } }) as never;
const filter = (key: string, ...configurations: object[]) =>
  ({ __typename: "ProductFilter", key, configurations }) as ProductFilter;
const pill = (details: object) => ({ __typename: "ProductFilterPillConfiguration", ...details });
const sheet = (details: object) => ({ __typename: "ProductFilterSheetConfiguration", ...details });

test("each place shows its own filters in the server's order", () => {
  const filters = [
    filter("price", pill({ position: 3 }), sheet({ position: 1 })),
    filter("colors", sheet({ position: 2 }), sheet({ position: 0 })),
    filter("onSale", pill({ position: 1 })),
    filter("gender", pill({ position: 1 })),
  ];
  const keys = (shown: readonly ProductFilter[]) => shown.map(({ key }) => key);
  expect(keys(getOrderedFilters(filters, getPillConfiguration))).toEqual(["onSale", "gender", "price"]);
  expect(keys(getOrderedFilters(filters, getSheetConfiguration))).toEqual(["price", "colors"]);
  expect(getFiltersWithChipConfig(filters)).toEqual([]);
  expect(getOrderedFilters(undefined, getPillConfiguration)).toEqual([]);
});

test("a toggle changes to its other option, whatever was chosen before", () => {
  const options = [option("On", true, true), option("Off", null, false)];
  const onSale = filter("onSale", pill({ filterKind: "TOGGLE", options }));
  expect(getToggledValue(onSale, {})).toBe(true);
  expect(getToggledValue(onSale, { onSale: true })).toBeNull();
  expect(getToggledValue(onSale, { onSale: "unknown" as never })).toBe(true);
  expect(getToggledValue(filter("onSale", pill({ filterKind: "CHECKBOX", options })), {})).toBeUndefined();
});

test("an open sheet keeps its options, save those that depend on other filters", () => {
  const sheetOf = (...labels: string[]) => ({ options: labels.map((label) => option(label, label)) });
  const fresh = [
    filter("colors", pill(sheetOf("Red")), sheet(sheetOf("Red"))),
    filter("sizes", sheet({ ...sheetOf("40"), refreshOptionsOnUpdate: true })),
    filter("onSale", sheet(sheetOf("Sale"))),
  ];
  const openedWith = [
    filter("colors", sheet(sheetOf("Red", "Blue"))),
    filter("sizes", sheet(sheetOf("40", "41"))),
    filter("gender", sheet(sheetOf("Any"))),
  ];
  const merged = mergeUpdatedFilterOptions(fresh, openedWith);
  const labels = merged.map((each) => getSheetConfiguration(each)?.options?.map(({ label }) => label));
  expect(labels).toEqual([["Red", "Blue"], ["40"], ["Sale"]]);
  expect(getPillConfiguration(merged[0] as ProductFilter)?.options).toHaveLength(1);
});

let found: FiltersState;
function Search({ initialFiltersState }: { initialFiltersState?: FiltersState }) {
  found = useDefaultFilters({ initialFiltersState });
  return null;
}
function Shopper({ country, ...search }: { country?: string; initialFiltersState?: FiltersState }) {
  const preferredAddress = country ? { id: "a1", address: { country } } : undefined;
  return (
    <PayAddressContext value={{ ...useUserPayAddresses(), preferredAddress: preferredAddress as never }}>
      <Search {...search} />
    </PayAddressContext>
  );
}

test.each<[string, string | undefined, FiltersState | undefined, FiltersState]>([
  ["to the user's own address", "US", { shipsTo: canada }, { shipsTo: { code: "US", name: "US" } }],
  ["where it was asked for", undefined, { shipsTo: null, inStock: false }, { shipsTo: null, inStock: false }],
  ["to the country chosen last", undefined, { query: "boots" }, { shipsTo: canada, inStock: true }],
])("a search begins with products that ship %s", async (_case, country, initialFiltersState, expected) => {
  sharedSlot("shipsToCountry", undefined).value = canada;
  await renderApp(<Shopper country={country} initialFiltersState={initialFiltersState} />);
  expect(found).toMatchObject({ ...initialFiltersState, ...expected });
  expect(found.selectedAddressId).toBe(country && "a1");
});
