/*
 * Fetches the user's top artists through `useSpotifyRequest` and turns them into the app's own
 * type. An empty list counts as an error, `NO_ARTISTS`, so that it can be told from a failed
 * request.
 */
import type { Artist } from "../types";
import { convertToAppArtist, type SpotifyArtist } from "./convertToAppArtist";
import { useSpotifyRequest } from "./useSpotifyRequest";

/** The user hasn't listened to enough yet. */
export const NO_ARTISTS = "No artists found";
const FAILURE = "Failed to fetch artists";

async function readArtists(answer: Response): Promise<Artist[]> {
  const text = await answer.text();
  if (answer.status !== 200) throw new Error(FAILURE);
  const { items } = (JSON.parse(text) ?? {}) as { items?: SpotifyArtist[] };
  if (!items?.length) throw new Error(NO_ARTISTS);
  return items.map(convertToAppArtist);
}

/**
 * Stays outside the hook: a new `read` at each drawing would make the request run again.
 */
const topArtists = {
  path: "/me/top/artists?limit=20&time_range=medium_term",
  read: readArtists,
  failure: FAILURE,
};

/**
 * One array for every drawing without data, so effects that depend on it don't rerun.
 */
const none: Artist[] = [];

/** Whom the user has listened to most in the last months. */
export function useFetchTopArtists() {
  const { data, ...rest } = useSpotifyRequest(topArtists);
  const artists = data ?? none;
  return { artists, hasArtists: artists.length > 0, ...rest };
}
