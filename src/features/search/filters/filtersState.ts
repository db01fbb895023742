import type { ProductSearchGender, ProductSearchNetwork } from "@app/schema";
import { isEqual } from "es-toolkit/predicate/isEqual";

/** Links and tiles know only some of it. */
export interface CategoryFilter {
  __typename?: "ProductCategory";
  categoryGid: string;
  categoryIds?: readonly number[] | null;
  name?: string | null;
  hasChildren?: boolean | null;
  filters?: readonly unknown[] | null;
  /** From the root down. */
  path?: readonly { __typename?: "ProductCategory"; categoryGid: string }[] | null;
}

export interface Country {
  code: string;
  name: string;
}

/**
 * All that narrows a search for products, by the keys of the server's filters; it may have newer ones. An absent value
 * filters nothing, while null is a choice of its own.
 */
export interface FiltersState {
  query?: string;
  inStock?: boolean;
  sortBy?: string | null;
  /** A number when a store's link names the category. */
  category?: CategoryFilter | number | null;
  /** Null leaves the country to the server. */
  shipsTo?: Country | null;
  /** Of an address in the user's wallet. */
  selectedAddressId?: string;
  network?: ProductSearchNetwork | null;
  tovoCashOffer?: boolean | null;
  price?: { min?: number; max?: number } | null;
  colors?: readonly string[] | null;
  sizes?: readonly unknown[] | null;
  /** The fewest stars. */
  ratings?: number | null;
  gender?: ProductSearchGender | null;
  onSale?: boolean | null;
  collection?: number | null;
  buyAgain?: boolean | null;
  favorites?: boolean | null;
  extraSavings?: unknown;
  /** The user has taken up a suggested spelling, or kept to their own. */
  autoCorrect?: "soft_auto_correct_accepted" | "ignore_hard_auto_correct";
  [key: string]: unknown;
}

/** What a link to a store's products can filter by. */
export const supportedFilters = [
  "query",
  "inStock",
  "buyAgain",
  "sortBy",
  "gender",
  "onSale",
  "collection",
  "category",
  "favorites",
] as const satisfies readonly (keyof FiltersState)[];

const IN_NETWORK: readonly unknown[] = [
  "IN_NETWORK",
  "IN_NETWORK_WITH_FALLBACK",
] satisfies ProductSearchNetwork[];

/** Whether stores outside of the network are left out. */
export const getIsInNetwork = (network: FiltersState["network"]) => IN_NETWORK.includes(network);

/** For comparing: without absent values, and of the network only whether stores outside of it are left out. */
export function normalizeFilter({ network, ...filters }: FiltersState): Record<string, unknown> {
  const present = Object.entries(filters).filter(([, value]) => value !== undefined);
  return { ...Object.fromEntries(present), network: getIsInNetwork(network) };
}

export const isEqualFilter = (a: FiltersState, b: FiltersState) =>
  isEqual(normalizeFilter(a), normalizeFilter(b));

/** How many filters are set. The query and "in stock" count too. */
export const getSelectedFilterCount = (filters: FiltersState) => Object.values(filters).filter(isSet).length;

const isSet = (value: unknown) =>
  typeof value === "object" && value ? Object.keys(value).length > 0 : Boolean(value);
