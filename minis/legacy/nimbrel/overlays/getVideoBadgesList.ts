import type { VideoRecord } from "../videos/records";

/** How the partner calls what the film is marked with. */
export type VideoBadge = "TRENDING" | "POPULAR_ON_SOCIAL";

export const getVideoBadgesList = ({ isTrending, isPopularOnSocial }: VideoRecord): VideoBadge[] => [
  ...(isTrending ? (["TRENDING"] as const) : []),
  ...(isPopularOnSocial ? (["POPULAR_ON_SOCIAL"] as const) : []),
];
