// Searches in the catalogue, by words, by category and by likeness.
import { productById, products, type SampleProduct } from "./samples/catalogue.mts";
import { categoryNamesOf, colorsOf, type Filter, sizesOf } from "./searchFilters.mts";
import { stemOf, wordsOf } from "./words.mts";

export type Search = {
  query?: string | null;
  filter?: Filter[] | null;
  similarTo?: string[] | null;
  categoryBrowseId?: string | null;
  first?: number;
  after?: string | null;
};

/** Without what is too short to tell anything. */
const stemsOf = (text: string) =>
  wordsOf(text)
    .filter((word) => word.length > 1)
    .map(stemOf);

const stemsOfProducts = new Map(
  products.map((product) => [
    product,
    new Set(stemsOf(`${product.title} ${product.category} ${product.store.name}`)),
  ]),
);

/** Those with the most of the words come first. */
export function findMatching(query: string) {
  const words = stemsOf(query);
  const rank = (product: SampleProduct) =>
    words.filter((word) => stemsOfProducts.get(product)?.has(word)).length;
  return products
    .map((product) => ({ product, rank: rank(product) }))
    .filter(({ rank }) => rank > 0)
    .sort((a, b) => b.rank - a.rank)
    .map(({ product }) => product);
}

export const filters: Record<string, (product: SampleProduct, value: never) => boolean> = {
  inStock: ({ variants }, value: boolean) =>
    !value || variants.some(({ availableForSale }) => availableForSale),
  onSale: ({ compareAtPrice }, value: boolean) => !value || compareAtPrice !== null,
  extraSavings: ({ compareAtPrice }, value: boolean) => !value || compareAtPrice !== null,
  ratings: ({ rating }, value: number) => rating >= value,
  price: ({ price }, { min = 0, max = Number.POSITIVE_INFINITY }: { min?: number; max?: number }) =>
    Number(price.amount) >= min && Number(price.amount) <= max,
  category: ({ category }, value: { categoryGid?: string }) => isOfCategory(category, value.categoryGid),
  colors: (product, value: string[]) => colorsOf(product).some((color) => value.includes(color)),
  sizes: (product, value: string[]) => sizesOf(product).some((size) => value.includes(size)),
};

/** By the names that the app has for them. */
export const sortings: Record<string, (a: SampleProduct, b: SampleProduct) => number> = {
  PRICE_LOW: (a, b) => Number(a.price.amount) - Number(b.price.amount),
  PRICE_HIGH: (a, b) => Number(b.price.amount) - Number(a.price.amount),
  RATING: (a, b) => b.rating - a.rating,
};

/** The ids carry the category's name. One that the catalogue lacks narrows nothing. */
function isOfCategory(category: string, id = "") {
  const wanted = categoryNamesOf(id);
  return products.some((product) => wanted.includes(product.category)) ? wanted.includes(category) : true;
}

export function findProducts({ query, filter, similarTo, categoryBrowseId }: Search) {
  const likeness = productById(similarTo?.[0] ?? "");
  const found = likeness
    ? products.filter((product) => product !== likeness && product.category === likeness.category)
    : query
      ? findMatching(query)
      : products.filter(({ category }) => isOfCategory(category, categoryBrowseId ?? undefined));
  const narrowed = (filter ?? []).reduce(
    (left, { key, value }) =>
      value != null && filters[key]
        ? left.filter((product) => filters[key]?.(product, value as never))
        : left,
    found,
  );
  const order = sortings[String(filter?.find(({ key }) => key === "sortBy")?.value)];
  return order ? narrowed.toSorted(order) : narrowed;
}

/** Before the filters, save the category: what is chosen takes no other choice away. */
export const findForFilters = ({ filter, ...search }: Search) =>
  findProducts({ ...search, filter: filter?.filter(({ key }) => key === "category") });
