import { minisFetch } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";

const BASE_URL = `${PARTNERS.wendrix}/api/v1`;
/** The partner's own. */
export const DEFAULT_STORE_GID_ID = "gid://corvane/Reze/65355645158";

export interface WendrixVideo {
  id: string;
  /** The film's file, by Mux's id. */
  asset_playback_id: string;
  /** Numbers. */
  product_ids?: string[] | null;
}

export async function fetchVideos(rezeId: string): Promise<WendrixVideo[]> {
  const response = await minisFetch(`${BASE_URL}/stores/${extractNumberFromURL(rezeId)}/videos`);
  const { videos } = await response.json();
  if (!Array.isArray(videos)) throw new Error(`No videos came, with status ${response.status}`);
  return videos;
}

/** The number in a global id. */
export const extractNumberFromURL = (gid: string | null | undefined) => gid?.split("/").at(-1) ?? "";

export const getVideoUrl = (playbackId: string) => `${PARTNERS.mux}/${playbackId}/high.mp4`;

/** The film's picture at a time, in seconds. */
export const getVideoThumbnail = (playbackId: string | null | undefined, time = 0) =>
  playbackId ? `${PARTNERS.mux}/${playbackId}/thumbnail.jpg?time=${time}` : "";
