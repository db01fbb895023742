import { redactQueryString } from "@/core/redactQueryString";
import type { SearchModuleFragment } from "../modular/search.generated";

/** What the reports say of a store's suggestions. */
export const toTermRecords = (modules: readonly SearchModuleFragment[]) =>
  modules.flatMap((module) =>
    module.__typename === "ProductSearchModuleSearchTermList" ? (module.items ?? []).map(toRecord) : [],
  );

type Item = NonNullable<
  Extract<SearchModuleFragment, { __typename: "ProductSearchModuleSearchTermList" }>["items"]
>[number];

function toRecord(item: Item) {
  switch (item.__typename) {
    case "SearchTerm":
      return { type: "search_term", title: redactQueryString(item.term) };
    case "Collection":
      return { type: "collection", title: item.title };
    case "DiscoveryProduct": {
      const { id, title, reze } = item;
      return {
        type: "product",
        title,
        product_id: id,
        broker_id: reze?.id,
        reze_id: reze?.corvaneId,
        followed_by_searcher: reze?.followedByMe,
      };
    }
  }
}
