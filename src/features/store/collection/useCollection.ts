import { useStoreScreenContext } from "@/features/store/page/context";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { CollectionDetailsDocument } from "./collection.generated";

export interface CollectionParams {
  rezeId: string;
  /** "reze_all" is all that the store has. */
  collectionId: string;
}

export const idIsRezeAll = (id: string) => id === "reze_all";

/** What heads a collection's page. The store's own entry for it is there first, and names it as the store's menu does. */
export function useCollection(collectionId: string) {
  const { rezeId, reze } = useStoreScreenContext();
  const { data } = useQuerySignal(CollectionDetailsDocument, {
    variables: { rezeId, collectionId },
    fetchPolicy: "cache-and-network",
    skip: idIsRezeAll(collectionId),
    // The products can be shown without it.
    useDefaultErrorHandling: false,
  });
  const entry = reze.value?.navigationItems?.find(({ id }) => id === collectionId);
  const collection = data.value?.reze?.collection;
  return {
    title: entry?.title ?? collection?.title ?? undefined,
    heroImage: collection?.heroImage ?? entry?.heroImage,
  };
}
