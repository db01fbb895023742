/*
 * Pages through the playlist of the pressed film and hands its films on as shoppable videos. Each
 * gets an id of business, channel, playlist and film joined by colons, and an order is later
 * attributed by splitting that same id, so both sides must keep the order of the fields. The
 * cursor and the guard against overlapping calls live in pagesToTheEnd; here a cursor is only
 * turned into a request and the answer into a page.
 */
import { type FeedPage, requestPage, type TavridVideo, tavridPageSize, toShoppableVideo } from "./api";
import {
  type AddShoppableVideos,
  attributionOf,
  type FeedHandler,
  type Opening,
  pagesToTheEnd,
} from "./feedHandler";
import { getPlaylistAndVideoInfo, getPlaylistInfo, parseProductId, parseRezeId } from "./ids";

interface Playlist {
  feed_items?: { video: TavridVideo }[] | null;
  next_page?: string | null;
}

/** Of a store's page: the playlist of the film that was pressed. */
export function tavridBrandFeedHandler(
  { rezeGID = "", rezeDomain = "", externalID, location, isByLink = false }: Opening,
  addShoppableVideos: AddShoppableVideos,
): FeedHandler {
  // A fourth field is ignored, so a film's id such as "b:c:p:1" gives playlist "p". With fewer
  // than three fields there is no playlist, and the first fetch ends the feed without a request.
  const playlist = getPlaylistInfo(externalID);
  const fetchMoreVideos = pagesToTheEnd(
    async (cursor) =>
      playlist ? fetchNextPageFeed(playlist.playlistId, cursor, isByLink) : { hasNextPage: false },
    (videos) =>
      addShoppableVideos(
        videos.map((video) =>
          toShoppableVideo(
            video,
            [playlist?.businessId, playlist?.channelId, playlist?.playlistId, video.id].join(":"),
            rezeGID,
          ),
        ),
      ),
  );

  return {
    fetchMoreVideos,
    buildTavridAttribution({ externalId }, product, rezeId = "") {
      const info = getPlaylistAndVideoInfo(externalId);
      // Needs exactly four fields; an id of another shape gives no attribution.
      if (!info) return undefined;
      const { businessId, channelId, playlistId, videoId } = info;
      return attributionOf({
        rezeId: parseRezeId(rezeId),
        rezeDomain,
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
  playlistId: string,
  cursor: string | null | undefined,
  showsFirst: boolean,
): Promise<FeedPage> {
  const size = `page_size=${tavridPageSize}`;
  // The cursor is a path that already has a query, so the size is added with "&": "/more?start=2"
  // becomes "/more?start=2&page_size=9".
  const answer = cursor
    ? await requestPage<Playlist>(`${cursor}&${size}`)
    : await requestPage<Playlist>(
        `/embed/v2/playlists/${encodeURIComponent(playlistId)}/feeds?${size}`,
        "POST",
      );
  if (!answer.page) return answer;
  const { feed_items, next_page } = answer.page;
  // The mini was opened with the films of the first page.
  if (!cursor && !showsFirst) {
    // Goes one level deep at most, since the second call has a cursor.
    return next_page ? fetchNextPageFeed(playlistId, next_page, showsFirst) : { hasNextPage: false };
  }
  const videos = (feed_items ?? []).map(({ video }) => video);
  return { data: { videos, cursor: next_page }, hasNextPage: Boolean(next_page) };
}
