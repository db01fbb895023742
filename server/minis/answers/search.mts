import { type Paging, page } from "../../page.mts";
import { filters as appFilters, findMatching } from "../../productSearch.mts";
import { products, type SampleProduct } from "../../samples/catalogue.mts";
import { numberFrom } from "../../samples/seeded.mts";
import type { Answers } from "../../schema.mts";

type Filters = {
  apparelSizes?: string[] | null;
  shoeSizes?: string[] | null;
  colors?: string[] | null;
  minimumRating?: number | null;
  available?: boolean | null;
};
type Search = Paging & { query?: string | null; filters?: Filters | null; sortBy?: string | null };
type Tags = Paging & { requiredTags?: string[] | null; anyOfTags?: string[] | null };

/** The catalogue's colours by the names that minis have for them. */
const COLORS: Record<string, string> = { BEIGE: "Sand", BLUE: "Ink", NAVY: "Ink", GREEN: "Moss" };

/** From SIZE_XS, or SIZE_7_5 of shoes. */
const sizeOf = (filter: string) => filter.replace("SIZE_", "").replace("_", ".");

/** By the names and values of the app's own filters. */
function chosen({ apparelSizes, shoeSizes, colors, minimumRating, available }: Filters) {
  const sizes = [
    ...(apparelSizes ?? []).map(sizeOf),
    ...(shoeSizes ?? []).map((size) => `US ${sizeOf(size)}`),
  ];
  return Object.entries({
    sizes: sizes.length ? sizes : null,
    colors: colors?.length ? colors.map((color) => COLORS[color]) : null,
    ratings: minimumRating,
    inStock: available,
  }).filter(([, value]) => value != null);
}

const orders: Record<string, (a: SampleProduct, b: SampleProduct) => number> = {
  PRICE_LOW_TO_HIGH: (a, b) => Number(a.price.amount) - Number(b.price.amount),
  PRICE_HIGH_TO_LOW: (a, b) => Number(b.price.amount) - Number(a.price.amount),
  MOST_RECENT: (a, b) => Number(b.id) - Number(a.id),
};

function find({ query, filters, sortBy }: Search) {
  const wanted = chosen(filters ?? {});
  const found = (query ? findMatching(query) : products).filter((product) =>
    wanted.every(([name, value]) => appFilters[name]?.(product, value as never)),
  );
  const order = orders[sortBy ?? ""];
  return order ? found.toSorted(order) : found;
}

const LENGTH = 48;

/** First what the handle speaks of, then any part of the catalogue. A tag that no product has narrows nothing. */
function curated(handle: string, { requiredTags, anyOfTags }: Tags) {
  const start = numberFrom(handle) % (products.length - LENGTH);
  const others = products.slice(start, start + LENGTH);
  const all = [...new Set([...findMatching(handle), ...others])].slice(0, LENGTH);
  const having = (list: SampleProduct[], tags: string[]) => {
    const tagged = new Set(tags.flatMap(findMatching));
    return tagged.size ? list.filter((product) => tagged.has(product)) : list;
  };
  return (requiredTags ?? []).reduce((list, tag) => having(list, [tag]), having(all, anyOfTags ?? []));
}

const answers: Answers = {
  Query: {
    productSearch(_, { first, after, ...search }: Search) {
      const { nodes, pageInfo } = page(find(search), first, after);
      return { nodes: nodes.map((product) => ({ product })), pageInfo };
    },
    productCuration: (_, { handle }: { handle: string }) => ({ handle }),
  },

  ProductCuration: {
    items({ handle }: { handle: string }, { first, after, ...tags }: Tags) {
      const found: object[] = curated(handle, tags).map((product) => ({
        __typename: "MarketplaceProduct",
        ...product,
      }));
      // Among what somebody has picked there is always something that is gone.
      found.splice(1, 0, { __typename: "UnavailableProduct", id: `gone-${handle}` });
      const { nodes, pageInfo } = page(found, first, after);
      return { nodes: nodes.map((product) => ({ product })), pageInfo };
    },
  },
};
export default answers;
