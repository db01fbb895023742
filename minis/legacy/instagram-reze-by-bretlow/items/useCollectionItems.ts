import { sortInitialItems } from "@app/minis-legacy-sdk/templates";
import { useMemo } from "react";
import { type Item, idOf } from "./item";
import { useProcessedMinisParams } from "./useProcessedMinisParams";

/** The films that the app's page shows, the pressed one first. */
export function useCollectionItems() {
  const { entryPoint, externalID } = useProcessedMinisParams();
  const items = entryPoint?.type === "VIDEO_COLLECTION_V2" ? entryPoint.collectionItems : null;
  return useMemo(() => sortInitialItems(items ?? [], externalID), [items, externalID]);
}

/** The partner's posts with the app's own pictures and films, whose addresses don't run out. */
export function useItemsWithEntrypointsDataMerged(items: readonly Item[] | null | undefined) {
  const collectionItems = useCollectionItems();
  return useMemo(
    () =>
      items?.map((item): Item => {
        const own = collectionItems.find(({ externalId }) => externalId === idOf(item));
        if (!own) return item;
        return {
          ...item,
          corvane_image_url: own.fallbackImage?.url ?? item.corvane_image_url,
          corvane_video: (item.video && own.video?.embeddedUrl) || item.corvane_video,
          reze_id: own.rezeId ?? item.reze_id,
        };
      }) ?? null,
    [items, collectionItems],
  );
}

/** Of the post that was pressed, or else of the first one in the app's page. */
export function useInitialItemID() {
  const { entryPoint, externalID } = useProcessedMinisParams();
  const [first] = sortInitialItems(entryPoint?.collectionItems ?? [], externalID);
  return first?.externalId || null;
}
