import { ProductSearchGender } from "@app/schema";
import { queryText, type UrlQuery } from "@/core/url";
import { genericGetAdToken } from "../ads";

export const isOn = (query: UrlQuery, name: string) => queryText(query, name) === "true";

export const adTokenOf = (query: UrlQuery) => genericGetAdToken({ get: (name) => queryText(query, name) });

/** What the buyer has chosen for the product: "attributes[Engraving]=Ada". */
export function getRouteAttributes(query: UrlQuery) {
  return Object.keys(query).flatMap((name) => {
    const [, key] = /^attributes\[(.+)\]$/.exec(name) ?? [];
    return key ? [{ key, value: queryText(query, name) ?? "" }] : [];
  });
}

export function genderOf(query: UrlQuery) {
  const gender = queryText(query, "gender");
  return Object.values(ProductSearchGender).find((known) => known === gender);
}

/** The filters with which a store's products are shown. */
export const toFiltersState = (query: UrlQuery = {}) => ({
  query: queryText(query, "query"),
  inStock: isOn(query, "inStock"),
  buyAgain: isOn(query, "buyAgain"),
  sortBy: queryText(query, "sortBy"),
  gender: genderOf(query),
  onSale: isOn(query, "onSale"),
  collection: numberOf(query, "collection"),
  category: numberOf(query, "category"),
  favorites: isOn(query, "favorites"),
});

function numberOf(query: UrlQuery, name: string) {
  const number = Number(queryText(query, name) || Number.NaN);
  return Number.isNaN(number) ? undefined : number;
}
