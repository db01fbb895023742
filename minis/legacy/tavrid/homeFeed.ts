import {
  type FeedPage,
  getFallbackImageUrl,
  getVideoUrl,
  requestPage,
  type TavridVideo,
  tavridHomeFeedPageSize,
  toShoppableVideo,
  type VideosPage,
} from "./api";
import { type AddShoppableVideos, attributionOf, type FeedHandler, oneAtATime } from "./feedHandler";
import { parseExternalInfo, parseProductId, parseRezeId } from "./ids";

/** So many further pages are looked through for a film that isn't there yet. */
const MAX_DEPTH = 10;

/**
 * Of the home feed: films of all stores. After the last it begins again, with those that the mini was opened with, so
 * each film's id ends with its place.
 */
export function tavridHomeFeedHandler(
  location: string,
  /** Of those that the mini was opened with. */
  videoIds: Iterable<string>,
  firstIndex: number,
  addShoppableVideos: AddShoppableVideos,
): FeedHandler {
  const filterVideoIds = new Set(videoIds);
  let nextPageUrl: string | null | undefined;
  let itemIndex = firstIndex;

  const toItem = (video: TavridVideo) => {
    const { creator, playlist_id, encoded_id, products, ext_corvane: store } = video;
    const rezeId = String(store?.reze_id ?? "");
    const ids = [
      creator?.business_id,
      creator?.encoded_id,
      playlist_id,
      encoded_id,
      products?.[0]?.vendor_id,
    ];
    return {
      ...toShoppableVideo(
        video,
        [...ids, rezeId, itemIndex++].join(":"),
        rezeId && `gid://corvane/Reze/${rezeId}`,
      ),
      videoUrl: store?.video_url ?? getVideoUrl(video),
      fallbackImageUrl: store?.thumbnail_url || getFallbackImageUrl(video),
    };
  };

  return {
    fetchMoreVideos: oneAtATime(async () => {
      const { data, hasNextPage } = await fetchNextPageFeed(filterVideoIds, 0, nextPageUrl);
      if (!hasNextPage) {
        filterVideoIds.clear();
        // Also of a page that is gone.
        nextPageUrl = undefined;
      }
      if (!data) return;
      nextPageUrl = data.cursor;
      addShoppableVideos(data.videos.map(toItem));
    }),
    buildTavridAttribution({ externalId }, product, rezeId = "") {
      const info = parseExternalInfo(externalId);
      if (!info) return undefined;
      const { businessId, channelId, playlistId, videoId } = info;
      return attributionOf({
        rezeId: parseRezeId(rezeId),
        location,
        businessId,
        channelId,
        playlistId,
        videoId,
        productId: parseProductId(product.id),
      });
    },
  };
}

async function fetchNextPageFeed(
  filterVideoIds: ReadonlySet<string>,
  depth: number,
  cursor: string | null | undefined,
): Promise<FeedPage> {
  const answer = await requestPage<VideosPage>(
    cursor || `/api/tovo_mini/home_feed/videos?page_size=${tavridHomeFeedPageSize}`,
  );
  if (!answer.page) return answer;
  const next = answer.page.paging?.next;
  const videos = (answer.page.videos ?? []).filter(({ encoded_id }) => !filterVideoIds.has(encoded_id ?? ""));
  if (videos.length) return { data: { videos, cursor: next }, hasNextPage: Boolean(next) };
  return next && depth < MAX_DEPTH
    ? fetchNextPageFeed(filterVideoIds, depth + 1, next)
    : { hasNextPage: false };
}
