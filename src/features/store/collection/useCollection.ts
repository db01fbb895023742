import { useApolloClient } from "@apollo/client/react";
import { useComputed } from "@preact/signals-react";
import { useConst } from "@/core/state/hooks";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { useStoreScreenContext } from "@/features/store/page/context";
import { useHasResults } from "@/features/store/search/useHasResults";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { CollectionDetailsDocument, CollectionHeadFragmentDoc } from "./collection.generated";

export interface CollectionParams {
  rezeId: string;
  /** "reze_all" is all that the store has. */
  collectionId: string;
}

export const idIsRezeAll = (id: string) => id === "reze_all";

/** Milliseconds that the page waits for its picture. */
const PATIENCE = 1000;

/**
 * What heads a collection's page: what is known of it at first. It has the name that the store's menu gives it. The
 * page is unseen until `isReady`: a picture would push its products down.
 */
export function useCollection(collectionId: string) {
  const { rezeId, reze, isReady } = useStoreScreenContext();
  const { cache } = useApolloClient();
  const known = useConst(() =>
    cache.readFragment({
      fragment: CollectionHeadFragmentDoc,
      fragmentName: "CollectionHead",
      from: { __typename: "Collection", id: collectionId },
    }),
  );
  const isRezeAll = idIsRezeAll(collectionId);
  const { data, error } = useQuerySignal(CollectionDetailsDocument, {
    variables: { rezeId, collectionId },
    fetchPolicy: "cache-and-network",
    skip: isRezeAll,
    // The products can be shown without it.
    useDefaultErrorHandling: false,
  });
  const head = useComputed(() => {
    const entry = reze.value?.navigationItems?.find(({ id }) => id === collectionId);
    const collection = data.value?.reze?.collection ?? known;
    return {
      title: entry?.title ?? collection?.title ?? undefined,
      heroImage: collection?.heroImage ?? entry?.heroImage,
    };
  });
  const hasHead = useReadyWithin(
    PATIENCE,
    useComputed(() => isRezeAll || !!head.value.heroImage || !!data.value || !!error.value),
  );
  const isPageShown = useComputed(() => isReady.value && hasHead.value);
  const hasResults = useHasResults();
  const { hasRoom } = useRoomAbove({
    isThere: useComputed(() => !!head.value.heroImage),
    isPageShown: useComputed(() => isPageShown.value && hasResults.value),
  });
  const { title, heroImage } = head.value;
  return { title, heroImage: hasRoom.value ? heroImage : undefined, isReady: isPageShown.value };
}
