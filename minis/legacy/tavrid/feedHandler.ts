import type { MiniAttribution } from "@app/minis-legacy-sdk";
import type { ShoppableVideo } from "@app/minis-legacy-sdk/templates";
import type { FeedPage, TavridVideo } from "./api";

/** Lengthens the list of films, and tells from which of them an order came. */
export interface FeedHandler {
  fetchMoreVideos: () => Promise<void>;
  buildTavridAttribution: (
    video: ShoppableVideo,
    product: { id: string },
    rezeId?: string,
  ) => MiniAttribution | undefined;
}

export type AddShoppableVideos = (videos: ShoppableVideo[]) => void;

/** Where the mini was opened. */
export interface Opening {
  rezeGID?: string;
  rezeDomain?: string;
  externalID?: string;
  /** In small letters. */
  location: string;
  /** A friend's link hands over no films, so the partner's first page is shown too. */
  isByLink?: boolean;
}

/** Gives what asks for the next page at each call, until there is none. */
export function pagesToTheEnd(
  fetchNextPageFeed: (cursor: string | null | undefined) => Promise<FeedPage>,
  addVideos: (videos: TavridVideo[]) => void,
) {
  let hasNextPage = true;
  let nextPageUrl: string | null | undefined;
  return oneAtATime(async () => {
    if (!hasNextPage) return;
    const next = await fetchNextPageFeed(nextPageUrl);
    hasNextPage = next.hasNextPage;
    if (!next.data) return;
    nextPageUrl = next.data.cursor;
    addVideos(next.data.videos);
  });
}

/** Calls during another are dropped. A failure changes nothing, so the next swipe asks again. */
export function oneAtATime(fetchMore: () => Promise<void>) {
  let isFetchingMore = false;
  return async () => {
    if (isFetchingMore) return;
    isFetchingMore = true;
    try {
      await fetchMore();
    } catch (error) {
      console.warn("More videos could not be fetched", error);
    } finally {
      isFetchingMore = false;
    }
  };
}

/** Members without a value are left out. */
export const attributionOf = (members: Record<string, string | undefined>): MiniAttribution => ({
  sourceName: "productInfo",
  sourceIdentifier: JSON.stringify(members),
});
