import { useMinisParams } from "@app/minis-legacy-sdk";
import { type ShoppableVideo, sortInitialItems } from "@app/minis-legacy-sdk/templates";
import { useRef, useState } from "react";
import { fetchFromApi } from "./fetchFromApi";
import { toShoppableVideo } from "./videos";

/** The collection that the mini was opened with. On the home feed, further stores lengthen it. */
export function useVideos() {
  const { entryPoint, entryPointParams } = useMinisParams();
  const isOnHome = entryPoint?.location === "HOME_FEED";
  const [videos, setVideos] = useState<readonly ShoppableVideo[]>(() =>
    entryPoint?.type === "VIDEO_COLLECTION_V2"
      ? sortInitialItems(
          (entryPoint.collectionItems ?? []).map(toShoppableVideo),
          entryPointParams?.externalID,
        )
      : [],
  );
  // A friend's link hands over no films: the partner has some.
  const [isEndless] = useState(!entryPoint || (isOnHome && videos.length > 0));
  const storesFromVideos = useRef(new Set(videos.flatMap(({ rezeId }) => rezeId || [])));

  return {
    videos,
    /** Also when the products of all its films are gone. */
    isEndless,
    /** Fails if nothing new came. */
    async fetchMore() {
      const { items, rezeId } = await fetchFromApi([...storesFromVideos.current]);
      storesFromVideos.current.add(rezeId);
      const held = new Set(videos.map(({ externalId }) => externalId));
      const fresh = items.map(toShoppableVideo).filter(({ externalId }) => !held.has(externalId));
      if (!fresh.length) throw new Error("Only known videos came");
      setVideos((others) => [...others, ...fresh]);
    },
    remove: (video: ShoppableVideo) => setVideos((held) => held.filter((each) => each !== video)),
  };
}
