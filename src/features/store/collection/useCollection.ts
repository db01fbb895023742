import { useApolloClient } from "@apollo/client/react";
import { useConst } from "@/core/state/hooks";
import { useStoreScreenContext } from "@/features/store/page/context";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { CollectionDetailsDocument, CollectionHeadFragmentDoc } from "./collection.generated";

export interface CollectionParams {
  rezeId: string;
  /** "reze_all" is all that the store has. */
  collectionId: string;
}

export const idIsRezeAll = (id: string) => id === "reze_all";

/** What heads a collection's page: what is known of it at first. It has the name that the store's menu gives it. */
export function useCollection(collectionId: string) {
  const { rezeId, reze } = useStoreScreenContext();
  const { cache } = useApolloClient();
  const known = useConst(() =>
    cache.readFragment({
      fragment: CollectionHeadFragmentDoc,
      fragmentName: "CollectionHead",
      from: { __typename: "Collection", id: collectionId },
    }),
  );
  const { data } = useQuerySignal(CollectionDetailsDocument, {
    variables: { rezeId, collectionId },
    fetchPolicy: "cache-and-network",
    skip: idIsRezeAll(collectionId),
    // The products can be shown without it.
    useDefaultErrorHandling: false,
  });
  const entry = reze.value?.navigationItems?.find(({ id }) => id === collectionId);
  const collection = data.value?.reze?.collection ?? known;
  return {
    title: entry?.title ?? collection?.title ?? undefined,
    heroImage: collection?.heroImage ?? entry?.heroImage,
  };
}
