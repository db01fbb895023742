// Searches inside one store, by words and by the store's own categories and collections.
import { wishInDollars } from "../currencies.mts";
import { page } from "../page.mts";
import { filters, sortings } from "../productSearch.mts";
import { assortmentOf, type SampleProduct, type SampleStore, storeById } from "../samples/catalogue.mts";
import { categoriesOf, collectionsOf, type Group, specialOf } from "../samples/storePages.mts";
import type { Answers } from "../schema.mts";
import { productFiltersOf as commonFiltersOf, type Filter } from "../searchFilters.mts";
import { completes } from "../words.mts";

type Search = {
  brokerId: string;
  first?: number | null;
  after?: string | null;
  query?: string | null;
  sortBy?: string | null;
  filter?: { key: string; value?: unknown }[] | null;
  promotedProductId?: string | null;
};

const isIn = (groups: Group[], id: unknown, product: SampleProduct) =>
  groups.find((group) => group.id === String(id))?.products.includes(product) ?? true;

const sold = (store: SampleStore) => (specialOf(store).isIneligible ? [] : assortmentOf(store));

function find(store: SampleStore, { query, sortBy, filter, promotedProductId }: Search) {
  const assortment = sold(store);
  const categories = categoriesOf(store, assortment);
  const passes = (product: SampleProduct, key: string, value: unknown) => {
    // What a filter leaves open narrows nothing.
    if (value == null || value === "") return true;
    if (key === "category") return isIn(categories, value, product);
    if (key === "collection") return isIn(collectionsOf(store), value, product);
    if (key === "dynamicFilterVAvailability") return filters.inStock?.(product, true as never) ?? true;
    return filters[key]?.(product, value as never) ?? true;
  };
  const found = assortment.filter(
    (product) =>
      completes(`${product.title} ${product.category}`, query ?? "") &&
      (filter ?? []).every(({ key, value }) => passes(product, key, value)),
  );
  const order = sortings[sortBy ?? ""];
  const sorted = order ? found.toSorted(order) : found;
  const promoted = sorted.filter(({ id }) => id === promotedProductId);
  return [...promoted, ...sorted.filter(({ id }) => id !== promotedProductId)];
}

const option = (label: string, value: unknown) => ({
  label,
  value,
  accessibilityLabel: null,
  icon: null,
  configuration: null,
});

/** Those that stores have in common with the search in all of them. */
const common = ["all", "sortBy", "price", "sizes", "colors", "onSale"];

function productFiltersOf(store: SampleStore, { sortBy, filter }: Search) {
  const valueFor = (key: string) => filter?.find((each) => each.key === key)?.value ?? null;
  const categories = categoriesOf(store, sold(store));
  return [
    {
      key: "category",
      value: valueFor("category"),
      defaultValue: null,
      configurations: [
        {
          __typename: "ProductFilterChipConfiguration",
          position: 1,
          options: categories.map(({ id, title }) => option(title, Number(id))),
        },
      ],
    },
    ...commonFiltersOf([...(filter ?? []), { key: "sortBy", value: sortBy }] as Filter[], sold(store)).filter(
      ({ key }) => common.includes(key),
    ),
    // They keep out what is sold out.
    { key: "inStock", value: valueFor("inStock"), defaultValue: true, configurations: [] },
    {
      key: "dynamicFilterVAvailability",
      value: valueFor("dynamicFilterVAvailability"),
      defaultValue: '{"available":true}',
      configurations: [],
    },
  ];
}

type Typeahead = { brokerId: string; query: string; first?: number; recentSearches?: string[] | null };

const termList = (id: string, title: string | null) => ({
  __typename: "ProductSearchModuleSearchTermList",
  id,
  title,
  specialCase: null,
});

const termsOf = (storeId: string, terms: string[], most: number) =>
  [...new Set(terms)]
    .slice(0, most)
    .map((term) => ({ __typename: "SearchTerm", id: `${storeId} ${term}`, term }));

const answers: Answers = {
  Query: {
    rezeProductSearch(_, search: Search, { user }) {
      const store = storeById(search.brokerId);
      if (!store) return null;
      const found = find(store, {
        ...search,
        filter: search.filter?.map((wish) => wishInDollars(user, wish)),
      });
      return {
        ...page(found, search.first ?? 12, search.after),
        totalCount: found.length,
        productFilters: productFiltersOf(store, search),
      };
    },
    rezeTypeahead(_, { brokerId, query, first, recentSearches }: Typeahead) {
      const store = storeById(brokerId);
      if (!store) return { nodes: [] };
      const most = first ?? 12;
      if (!query.trim()) {
        const terms = categoriesOf(store).map(({ title }) => title.toLowerCase());
        const past = {
          ...termList("past", "Recent searches"),
          specialCase: "REZE_RECENT_SEARCHES",
          items: [],
        };
        return {
          nodes: [
            ...(recentSearches?.length ? [past] : []),
            { ...termList("popular", "Popular here"), items: termsOf(brokerId, terms, most) },
          ],
        };
      }
      const found = find(store, { brokerId, query });
      const titles = found.map(({ title }) => title.toLowerCase().split(" ").slice(1).join(" "));
      const collections = collectionsOf(store).filter(({ title }) => completes(title, query));
      const items = [
        ...termsOf(brokerId, titles, 5),
        ...collections.map(({ id, title, products }) => ({
          __typename: "Collection",
          id,
          title,
          heroImage: null,
          productImages: products.flatMap(({ images }) => images.slice(0, 1)),
        })),
        ...[...new Map(found.map((product) => [product.title, product])).values()]
          .slice(0, 5)
          .map((product) => ({ ...product, __typename: "DiscoveryProduct" })),
      ].slice(0, most);
      return { nodes: items.length ? [{ ...termList("found", null), items }] : [] };
    },
  },
};
export default answers;
