/** What a grid shows: one store's films, or those of all that many people watch. */
export type VideoGridMode = "STORE_PROFILE" | "TRENDING_VIDEOS" | "POPULAR_ON_SOCIAL";

/** How many films the partner sends at a time. Fewer are the last. */
export const VIDEO_GRID_FETCH_SIZE: Record<VideoGridMode, number> = {
  STORE_PROFILE: 10,
  TRENDING_VIDEOS: 12,
  POPULAR_ON_SOCIAL: 12,
};

/** With so many a grid is full. */
export const VIDEO_GRID_LIMIT: Record<VideoGridMode, number> = {
  STORE_PROFILE: 96,
  TRENDING_VIDEOS: 192,
  POPULAR_ON_SOCIAL: 192,
};

export const GRID_TITLES = {
  TRENDING_VIDEOS: "Trending on Tovo",
  POPULAR_ON_SOCIAL: "Popular on social",
} as const satisfies Partial<Record<VideoGridMode, string>>;
