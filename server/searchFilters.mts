// What searches can be narrowed by, and how far that depends on what they have found.
import type { SampleProduct } from "./samples/catalogue.mts";
import { categories as categoryTiles } from "./samples/categories.mts";
import { kinds } from "./samples/kinds.mts";

export type Filter = { key: string; value: unknown };

const ROOT = "gid://corvane/ProductCategory/0";
const gidOf = (name: string) => `gid://corvane/ProductCategory/${encodeURIComponent(name)}`;

/** Categories that hold others. */
const groups: Record<string, string[]> = {
  Fashion: ["Clothing", "Swimwear", "Shoes", "Bags & travel", "Jewelry"],
  "Home & garden": ["Home", "Plants", "Kitchen", "Art & paper"],
};

const categoryOf = (name: string, ...parents: string[]) => ({
  __typename: "ProductCategory",
  categoryGid: gidOf(name),
  categoryIds: [],
  name,
  hasChildren: name in groups,
  filters: [],
  path: [ROOT, ...parents.map(gidOf), gidOf(name)].map((categoryGid) => ({
    __typename: "ProductCategory",
    categoryGid,
  })),
});

const grouped = new Set(Object.values(groups).flat());
const categories = [
  ...Object.entries(groups).flatMap(([group, names]) => [
    categoryOf(group),
    ...names.map((name) => categoryOf(name, group)),
  ]),
  ...Object.keys(kinds)
    .filter((name) => !grouped.has(name))
    .map((name) => categoryOf(name)),
];

/** The names of the categories that lie in the one with this id, or its own. */
export function categoryNamesOf(id = "") {
  const name = decodeURIComponent(id.split("/").at(-1) ?? "");
  return groups[name] ?? [name];
}

const option = (label: string | null, value: unknown, configuration: object | null = null) => ({
  label,
  value,
  accessibilityLabel: null,
  icon: null,
  configuration: configuration && { checked: null, hex: null, type: null, border: null, ...configuration },
});
const toggle = [option(null, true, { checked: true }), option(null, null, { checked: false })];
const orders = [
  option("Best match", null),
  option("Price: low to high", "PRICE_LOW"),
  option("Price: high to low", "PRICE_HIGH"),
  option("Best rated", "RATING"),
];

const valuesOf = ({ variants }: SampleProduct, option: string) =>
  variants
    .filter(({ availableForSale }) => availableForSale)
    .flatMap(({ selectedOptions }) => selectedOptions.filter(({ name }) => name === option))
    .map(({ value }) => value);

export const sizesOf = (product: SampleProduct) => valuesOf(product, "Size");
export const colorsOf = (product: SampleProduct) => valuesOf(product, "Color");

const swatches: Record<string, string> = { Sand: "#D8C39A", Ink: "#2B3A67", Moss: "#6B7F4A" };

/** Those in letters stay in the order in which products list them. */
const byNumber = (a: string, b: string) =>
  /\d/.test(a) && /\d/.test(b) ? a.localeCompare(b, "en", { numeric: true }) : 0;

interface Place {
  key: string;
  kind: string;
  title: string | null;
  options?: ReturnType<typeof option>[] | null;
  /** In the sheet of all filters, and in the bar over the results. */
  row?: number;
  pill?: number;
  icon?: string;
  defaultValue?: unknown;
  refreshOnUpdate?: boolean;
  refreshOptionsOnUpdate?: boolean;
  /** Tiles above the results. */
  tiles?: ReturnType<typeof option>[];
}

/** Those in a category that holds others. */
const smallerCategories = (category: { categoryGid?: string } | null) =>
  categories
    .filter(
      ({ categoryGid, path }) => category && path.at(-2)?.categoryGid === category.categoryGid && categoryGid,
    )
    .map((each) =>
      option(each.name, {
        ...each,
        icon: categoryTiles.find(({ name }) => name === each.name)?.icon ?? null,
      }),
    );

/** The filters for a search that has found these products, were it not for most of its filters. */
export function productFiltersOf(applied: Filter[] | null | undefined, found: SampleProduct[]) {
  const appliedTo = (key: string) => applied?.find((each) => each.key === key)?.value ?? null;
  const category = appliedTo("category") as { categoryGid?: string } | null;
  const sizes = [...new Set(found.flatMap(sizesOf))].sort(byNumber).slice(0, 24);
  const colors = [...new Set(found.flatMap(colorsOf))];
  const places: Place[] = [
    { key: "all", kind: "ALL", title: "All filters", icon: "filter", pill: 1 },
    { key: "sortBy", kind: "RADIO", title: "Sort by", options: orders, row: 1, pill: 2 },
    {
      key: "category",
      kind: "CATEGORIES",
      title: "Category",
      options: categories.map((each) => option(each.name, each)),
      row: 2,
      pill: 5,
      refreshOnUpdate: true,
      tiles: smallerCategories(category),
    },
    { key: "price", kind: "PRICE", title: "Price", row: 3, pill: 3 },
    {
      key: "sizes",
      kind: "CHECKBOX",
      title: "Size",
      options: sizes.map((size) => option(size, size)),
      ...(sizes.length && { row: 4, pill: 6 }),
      refreshOptionsOnUpdate: true,
    },
    {
      key: "colors",
      kind: "COLOR",
      title: "Color",
      options: colors.map((color) =>
        option(color, color, { hex: swatches[color] ?? "#A6A6A6", type: "dark", border: false }),
      ),
      ...(colors.length && { row: 5 }),
      refreshOptionsOnUpdate: true,
    },
    { key: "ratings", kind: "RATINGS", title: "Rating", row: 6 },
    { key: "onSale", kind: "TOGGLE", title: "On sale", options: toggle, row: 7, pill: 4 },
    { key: "inStock", kind: "TOGGLE", title: "In stock", options: toggle, row: 8, defaultValue: true },
    { key: "shipsTo", kind: "SHIPS_TO", title: "Ships to", row: 9 },
  ];
  return places
    .filter(({ row, pill }) => row || pill)
    .map(({ key, defaultValue = null, ...place }) => ({
      key,
      value:
        key === "category"
          ? (categories.find(({ categoryGid }) => categoryGid === category?.categoryGid) ?? null)
          : appliedTo(key),
      defaultValue,
      configurations: configurationsOf(place),
    }));
}

function configurationsOf({
  kind,
  title,
  options = null,
  row,
  pill,
  icon = null,
  tiles,
  ...refresh
}: Omit<Place, "key" | "icon"> & { icon?: string | null }) {
  const common = { filterKind: kind, title, options };
  const { refreshOnUpdate = false, refreshOptionsOnUpdate = false } = refresh;
  return [
    row && {
      __typename: "ProductFilterSheetConfiguration",
      ...common,
      position: row,
      refreshOnUpdate,
      refreshOptionsOnUpdate,
    },
    pill && { __typename: "ProductFilterPillConfiguration", ...common, icon, position: pill },
    tiles?.length && { __typename: "ProductFilterChipConfiguration", options: tiles, position: 1 },
  ].filter(Boolean);
}
