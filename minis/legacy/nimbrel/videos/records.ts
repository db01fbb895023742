import type { MiniCollectionItem } from "@app/minis-legacy-sdk";
import { uniqBy } from "es-toolkit/array/uniqBy";
import { LOCATION } from "../routes";

/** A film as the partner sends it. */
export interface VideoRecord {
  id: string;
  rezeGID: string;
  /** With `muted=true` in its query it never has sound. */
  videoUrl: string;
  posterUrl?: string | null;
  productIds?: readonly string[];
  isTrending?: boolean;
  isPopularOnSocial?: boolean;
  numOfViews?: number | null;
}

const REZE_PREFIX = "gid://corvane/Reze/";

/** The last part of a global id. */
export const extractIdFromCorvaneGid = (gid = "") => gid.slice(gid.lastIndexOf("/") + 1);

// Not every way in has an id for its films.
export const keyOf = ({ id, videoUrl, rezeGID }: VideoRecord) => `${id || videoUrl}${rezeGID}`;

/** Leaves out what is there already. */
export const appendVideos = (held: readonly VideoRecord[], more: readonly VideoRecord[]) =>
  uniqBy([...held, ...more], keyOf);

/** The films that the mini was opened with. On the home feed each one's id names its store too. */
export const formatCollectionItems = (
  items: readonly MiniCollectionItem[] | null | undefined,
  location: string | undefined,
  rezeGID = "",
): VideoRecord[] | undefined =>
  items?.map(({ externalId, video, fallbackImage, relatedProducts }) => {
    const [id = "", rezeId] = (externalId ?? "").split(";");
    return {
      id,
      rezeGID: location === LOCATION.HOME_FEED ? (rezeId ? REZE_PREFIX + rezeId : "") : rezeGID,
      videoUrl: video?.embeddedUrl ?? "",
      posterUrl: fallbackImage?.url,
      productIds: relatedProducts?.map(({ productId }) => productId),
    };
  });

/** The partner knows the products of its films best. The order stays, and its further films follow. */
export function mergeVideosWithEntryPoints(
  held: readonly VideoRecord[],
  fetched: readonly VideoRecord[],
): VideoRecord[] {
  const known = held.map((video) => ({
    ...video,
    productIds: fetched.find(({ id }) => id === video.id)?.productIds ?? [],
  }));
  return appendVideos(
    known,
    fetched.filter(({ id }) => held.every((video) => video.id !== id)),
  );
}
