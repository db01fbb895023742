import type { Reference, StoreObject } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useActions } from "@/core/state/hooks";
import { FeedSectionDocument } from "@/features/feed/graphql/feeds.generated";
import type { PageInfo } from "@/features/feed/serverTypes";
import { isRenderableSection, isSingleSection } from "@/features/feed/vocabulary/sections";

/** A section's cards as the cache keeps them. */
type CachedItems = StoreObject & { nodes: readonly (Reference | StoreObject)[]; pageInfo: PageInfo };

/** Fetches a section's next cards, or its first ones without a cursor. Every feed that shows it follows. */
export function useFetchMoreItems(sectionId: string) {
  const client = useApolloClient();

  return useActions(() => ({
    async fetchMoreItems(endCursor: string | null | undefined) {
      const after = endCursor || null;
      const { data } = await client.query({
        query: FeedSectionDocument,
        variables: { sectionGid: sectionId, maxSubsections: 1, itemsAfter: after },
        fetchPolicy: "network-only",
      });
      const section = data?.feedSection?.[0];
      if (!section || !isRenderableSection(section) || isSingleSection(section)) return;

      const id = client.cache.identify(section);
      client.cache.modify<{ items: CachedItems }>({
        id,
        fields: {
          // The answer is cached under its cursor, beside the cards that the feeds show.
          items(shown, { storeFieldName, isReference, readField, toReference }) {
            if (storeFieldName !== "items" || isReference(shown)) return shown;
            const from = id ? toReference(id) : undefined;
            const page = readField<CachedItems>({ fieldName: "items", args: { after }, from });
            if (!page) return shown;
            if (!after) return page;
            // The cards have changed meanwhile, so that the answer doesn't follow them.
            if (shown.pageInfo.endCursor !== after) return shown;
            return { ...shown, pageInfo: page.pageInfo, nodes: [...shown.nodes, ...page.nodes] };
          },
        },
      });
    },
  })).send;
}
