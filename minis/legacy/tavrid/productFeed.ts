/*
 * Pages through the films of one product and hands them on with ids of business, channel, product
 * and film. pagesToTheEnd keeps the cursor between calls and stops after the last page. For an
 * order, the film's id is split again, which tells the product whose page the film was shown on
 * apart from the product that was bought.
 */
import { type FeedPage, requestPage, tavridPageSize, toShoppableVideo, type VideosPage } from "./api";
import {
  type AddShoppableVideos,
  attributionOf,
  type FeedHandler,
  type Opening,
  pagesToTheEnd,
} from "./feedHandler";
import { getHostProductAndVideoInfo, getProductInfo, parseProductId, parseRezeId } from "./ids";

/** Of a product's page: the films with this product. */
export function tavridProductFeedHandler(
  { rezeGID = "", rezeDomain = "", externalID, location, isByLink = false }: Opening,
  addShoppableVideos: AddShoppableVideos,
): FeedHandler {
  // From "b:c:t1:5" this takes product "t1" and channel "c"; the film's own field isn't needed to
  // ask for the list.
  const host = getProductInfo(externalID);
  const fetchMoreVideos = pagesToTheEnd(
    async (cursor) => (host ? fetchNextPageFeed(host, cursor, isByLink) : { hasNextPage: false }),
    (videos) =>
      addShoppableVideos(
        videos.map((video) =>
          toShoppableVideo(
            video,
            [host?.businessId, host?.channelId, host?.productId, video.encoded_id].join(":"),
            rezeGID,
          ),
        ),
      ),
  );

  return {
    fetchMoreVideos,
    buildTavridAttribution({ externalId }, product, rezeId = "") {
      const info = getHostProductAndVideoInfo(externalId);
      if (!info) return undefined;
      const { businessId, channelId, productId, videoId } = info;
      // sourceProductId comes from the film's id and productId from the order, so the two may
      // differ.
      return attributionOf({
        rezeId: parseRezeId(rezeId),
        rezeDomain,
        location,
        businessId,
        channelId,
        sourceProductId: productId,
        videoId,
        productId: parseProductId(product.id),
      });
    },
  };
}

async function fetchNextPageFeed(
  { productId, channelId }: { productId: string; channelId: string },
  cursor: string | null | undefined,
  showsFirst: boolean,
): Promise<FeedPage> {
  // Used only without a cursor. A cursor replaces the whole path, so nothing is added to it, and
  // it has to bring its own page size and channel.
  const first = `/api/tovo_mini/products/${encodeURIComponent(productId)}/videos?page_size=${tavridPageSize}&channel_id=${encodeURIComponent(channelId)}`;
  const answer = await requestPage<VideosPage>(cursor || first);
  if (!answer.page) return answer;
  const next = answer.page.paging?.next;
  // Opened with the films of the first page, too.
  if (!cursor && !showsFirst) {
    // The second call has a cursor, so it returns its films instead of skipping again.
    return next ? fetchNextPageFeed({ productId, channelId }, next, showsFirst) : { hasNextPage: false };
  }
  return { data: { videos: answer.page.videos ?? [], cursor: next }, hasNextPage: Boolean(next) };
}
