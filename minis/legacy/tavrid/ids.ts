// The partner's ids of a film: those of all that it belongs to, joined by colons.
const fieldsOf = (externalId: string | null | undefined) => externalId?.split(":") ?? [];

/** Of a playlist or one of its films. */
export function getPlaylistInfo(externalId: string | null | undefined) {
  const [businessId = "", channelId = "", playlistId] = fieldsOf(externalId);
  return playlistId === undefined ? undefined : { businessId, channelId, playlistId };
}

export function getPlaylistAndVideoInfo(externalId: string | null | undefined) {
  const [businessId = "", channelId = "", playlistId = "", videoId, ...others] = fieldsOf(externalId);
  if (videoId === undefined || others.length) return undefined;
  return { businessId, channelId, playlistId, videoId };
}

/** Of a product or one of its films. */
export function getProductInfo(externalId: string | null | undefined) {
  const [businessId = "", channelId = "", productId] = fieldsOf(externalId);
  return productId === undefined ? undefined : { businessId, channelId, productId };
}

export function getHostProductAndVideoInfo(externalId: string | null | undefined) {
  const [businessId = "", channelId = "", productId = "", videoId] = fieldsOf(externalId);
  return videoId === undefined ? undefined : { businessId, channelId, productId, videoId };
}

/** Of a film on the home feed. `rezeId` is the partner's id of the store. */
export function parseExternalInfo(externalId: string | null | undefined) {
  const [businessId = "", channelId = "", playlistId = "", videoId = "", rezeId = "", corvaneRezeId] =
    fieldsOf(externalId);
  if (corvaneRezeId === undefined) return undefined;
  return { businessId, channelId, playlistId, videoId, rezeId, corvaneRezeId };
}

/** The number in a global id. */
const numberOf = (gid: string) => gid.slice(gid.lastIndexOf("/") + 1);
export const parseProductId = numberOf;
export const parseRezeId = numberOf;
