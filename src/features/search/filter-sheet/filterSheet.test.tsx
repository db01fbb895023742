import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";
import type { FiltersState } from "../filters/filtersState";
import type { ProductFilter } from "../filters/productFilters";
import { getMergedFiltersState } from "./getMergedFiltersState";

const option = (label: string | null, value: unknown, checked: boolean | null = null) => ({
  __typename: "FilterOption",
  label,
  value,
  accessibilityLabel: null,
  icon: null,
  configuration:
    checked === null
      ? null
      : { __typename: "FilterOptionConfiguration", checked, hex: null, type: null, border: null },
});
const filter = (
  key: string,
  filterKind: string,
  title: string,
  options: object[] | null,
  row: object = {},
) => {
  const shown = { filterKind, title, options, position: 1 };
  const refreshes = { refreshOnUpdate: false, refreshOptionsOnUpdate: false, ...row };
  return {
    __typename: "ProductFilter",
    key,
    value: null,
    defaultValue: null,
    configurations: [
      { __typename: "ProductFilterSheetConfiguration", ...shown, ...refreshes },
      { __typename: "ProductFilterPillConfiguration", ...shown, icon: null },
    ],
  };
};
const sizes = filter("sizes", "CHECKBOX", "Size", [option("Small", "S"), option("Large", "L")]);
const gender = filter("gender", "RADIO", "For", [option("Everybody", null), option("Women", "FEMALE")], {
  refreshOnUpdate: true,
});
const price = filter("price", "PRICE", "Price", []);
const all = filter("all", "ALL", "All filters", []);
all.configurations.shift();

const found = (...productFilters: object[]) => ({
  productSearchModular: {
    __typename: "ProductSearchModularConnection",
    nodes: [],
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
    productFilters,
    inferredCategoryFilters: [],
  },
});

/** Opens a search. Gives the filters that it was asked for last. */
async function search(
  filtersState: FiltersState,
  network: Record<string, unknown> = {},
  productFilters: object[] = [all, gender, price, sizes],
) {
  let asked: Record<string, unknown> = {};
  const productSearchModular = ({ filter: filters }: { filter: { key: string; value: unknown }[] }) => {
    asked = Object.fromEntries(filters.map(({ key, value }) => [key, value]));
    return found(...productFilters);
  };
  const { navigation } = await renderNavigation(undefined, { network: { productSearchModular, ...network } });
  await act(async () => navigation.push("DiscoverySearch", { filtersState }));
  return () => asked;
}
const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));

test("a size is chosen and taken back, and the rest of the search stays as it was", async () => {
  const asked = await search({ query: "botos", autoCorrect: "ignore_hard_auto_correct", onSale: true });
  await press("All filters");
  await press("Size");
  await press("Small");
  await press("Large");
  await press("Small");
  await press("Show results");
  const kept = { autoCorrect: "ignore_hard_auto_correct", inStock: true, onSale: true };
  await waitFor(() => expect(asked()).toEqual({ ...kept, sizes: ["L"] }));

  await press("All filters");
  await screen.findByLabelText("Size, Large");
  await press("Clear all");
  await press("Show results");
  await waitFor(() => expect(asked()).toEqual(kept));
});

test("what a new choice leaves no filter for is unset", async () => {
  const asked = await search(
    { query: "boots" },
    { ProductFilters: { productFilters: [filter("gender", "RADIO", "For", [])] } },
  );
  await press("Size");
  await press("Small");
  await press("Show results");
  await waitFor(() => expect(asked()).toMatchObject({ sizes: ["S"] }));

  await press("All filters");
  await press("For, Everybody");
  await press("Women");
  await press("Back");
  await waitFor(() => expect(screen.queryByLabelText("Size, Small")).toBeNull());
  await press("Show results");
  await waitFor(() => expect(asked()).toEqual({ inStock: true, gender: "FEMALE" }));
});

test("a sheet that opens before the new results are there has what the user chose last", async () => {
  const women = { ...gender, value: "FEMALE" };
  const never = new Promise(() => undefined);
  await search(
    { query: "boots", gender: "FEMALE" as never },
    {
      productSearchModular: ({ filter: filters }: { filter: { key: string }[] }) =>
        filters.some(({ key }) => key === "gender") ? found(all, women) : never,
    },
  );
  await press("All filters");
  await press("For, Women");
  await press("Everybody");
  await press("Show results");
  await press("All filters");
  await screen.findByLabelText("For, Everybody");
});

test("choices that the server gives back as records have their names", async () => {
  const inCentimetres = filter("sizes", "CHECKBOX", "Size", [option("Small", { cm: 20 })]);
  const productSearchModular = () => found(all, { ...inCentimetres, value: [{ cm: 20 }] });
  await search({ query: "boots" }, { productSearchModular });
  await press("All filters");
  await screen.findByLabelText("Size, Small");
});

test("categories whose ids have a version are listed", async () => {
  const [root, shoes] = [0, 12].map((id) => `gid://corvane/ProductCategory/${id}?version=2`);
  const path = [root, shoes].map((categoryGid) => ({ __typename: "ProductCategory", categoryGid }));
  const value = { __typename: "ProductCategory", categoryGid: shoes, name: "Shoes", path };
  const category = filter("category", "CATEGORIES", "Category", [option("Shoes", value)]);
  await search({ query: "boots" }, { productSearchModular: () => found(all, category) });
  await press("All filters");
  await press("Category");
  await press("Shoes");
  await press("Back");
  await screen.findByLabelText("Category, Shoes");
});

test("a price range is in the user's currency, and has no upper end where the slider has none", async () => {
  const currency = { __typename: "Currency", isoCode: "EUR" };
  const preferredPricingCurrency = { __typename: "PreferredPricingCurrency", currency };
  const PricingCurrency = { currentUser: { __typename: "User", id: "1", preferredPricingCurrency } };
  const asked = await search({ query: "boots", price: { max: 1900 } }, { PricingCurrency });
  await press("Price");
  const thumb = async (name: string) => screen.findByTestId(name);
  const step = async (name: string, actionName: string) =>
    fireEvent(await thumb(name), "accessibilityAction", { nativeEvent: { actionName } });
  await screen.findByText("Under €1,900");
  await step("PRICE_MIN", "increment");
  await screen.findByText("€5 – €1,900");
  await step("PRICE_MAX", "increment");
  await screen.findByText("Over €5");
  await press("Show results");
  await waitFor(() => expect(asked()).toEqual({ inStock: true, price: { min: 5 } }));
});

test("stars, a switch and a country are chosen, and a switch in no known position goes back to its own", async () => {
  const positions = [option(null, true, true), option(null, null, false)];
  const offered = [
    all,
    filter("ratings", "RATINGS", "Stars", null),
    filter("onSale", "TOGGLE", "On sale", positions),
    { ...filter("inStock", "TOGGLE", "In stock", positions), defaultValue: true },
    filter("shipsTo", "SHIPS_TO", "Country", null),
  ];
  const canada = { code: "CA", name: "Canada" };
  const network = {
    CountryNames: { countries: [{ __typename: "Country", ...canada, phoneNumberPrefix: 1 }] },
    UserDefaultLocation: {
      userDefaultLocation: { address: { country: "US", formatted: ["United States"] } },
    },
  };
  const asked = await search({ query: "boots", inStock: "perhaps" as never }, network, offered);
  await press("All filters");
  await press("On sale");
  await press("Rating");
  await press("3 out of 5 stars & up");
  await press("Back");
  await screen.findByLabelText("Rating, 3");
  await press("Ships to, 🇺🇸  United States");
  await press("🇨🇦  Canada");
  await press("Show results");
  const shipsTo = { useDefault: false, address: { country: "CA" } };
  await waitFor(() => expect(asked()).toEqual({ inStock: true, onSale: true, ratings: 3, shipsTo }));
});

test("the sheet starts with what the server has applied by itself", () => {
  const applied = [
    { ...sizes, value: ["S"], defaultValue: ["M"] },
    { ...gender, value: false },
    { ...filter("shipsTo", "SHIPS_TO", "Ships to", []), value: { code: "US" }, defaultValue: { code: "US" } },
  ] as unknown as ProductFilter[];
  const current = { gender: "FEMALE", shipsTo: null } as FiltersState;
  expect(getMergedFiltersState({ currentFiltersState: current, productFiltersData: applied })).toEqual({
    mergedFiltersState: { ...current, sizes: ["S"] },
    mergedDefaultFiltersState: { sizes: ["M"] },
  });
});
