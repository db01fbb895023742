/*
 * Fetches the posts of a store or a product and gives them in one form, whichever side they come
 * from. The parameters become a query, the partner's answer gets global product ids, and when the
 * request fails the posts of the app's page take its place.
 */
import { useMemo } from "react";
import { type Items, mapEntrypointDetails } from "./entryPointItems";
import { type Item, PRODUCT_GID_PREFIX } from "./item";
import { useBretlowQuery } from "./useBretlowQuery";
import { profileOf } from "./useFetch";
import { useProcessedMinisParams } from "./useProcessedMinisParams";

/** The partner's posts of the store or the product. Without an answer, those that the app's page has: `local` ones. */
export function useItems() {
  const { entryPoint } = useProcessedMinisParams();
  const { data: answer, error, loading, refetch } = useBretlowQuery<Partial<Items>>(`items?${useSearch()}`);
  const local = Boolean(error && entryPoint?.collectionItems);
  const data = useMemo(
    () => (local ? mapEntrypointDetails(entryPoint) : answer && { items: answer.items?.map(withProductIds) }),
    [local, entryPoint, answer],
  );
  // During a retry the earlier error is kept, so `local` holds and its posts stay on show instead
  // of a spinner.
  return { data, error, loading: loading && !local, local, refetch };
}

function useSearch() {
  const { entryPoint, rezeDomain, productGID } = useProcessedMinisParams();
  if (!rezeDomain) return "";
  // For the store "lumen-goods" and product 7 this ends as
  // `profile=corvane--lumen-goods&tovo_minis=1&product_id=7`.
  const search = new URLSearchParams({ profile: profileOf(rezeDomain), tovo_minis: "1" });
  if (productGID) search.set("product_id", productGID.replace(PRODUCT_GID_PREFIX, ""));
  if (entryPoint?.location === "STORE_PAGE") search.set("widget_name", "tovo_minis_store_page_gallery");
  return search.toString();
}

const withProductIds = (item: Item): Item => ({
  ...item,
  hotspots: (item.hotspots ?? []).map((hotspot) => ({
    ...hotspot,
    product_gid: PRODUCT_GID_PREFIX + hotspot.product_id,
  })),
});
