import type { Artist } from "../types";

/** An artist as Spotify tells of them. It knows no colours. */
export interface SpotifyArtist {
  id: string;
  name: string;
  images?: { url: string }[] | null;
  genres?: string[] | null;
  popularity?: number | null;
  color?: string;
}

export const DEFAULT_COLOR = "#CFC0B4";

export const convertToAppArtist = ({
  id,
  name,
  images,
  genres,
  popularity,
  color,
}: SpotifyArtist): Artist => ({
  id,
  name,
  images: (images ?? []).map(({ url }) => ({ url })),
  genres: genres ?? [],
  popularity: popularity || 0,
  color: color || DEFAULT_COLOR,
});
