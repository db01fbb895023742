import { minisFetch } from "@app/minis-legacy-sdk";
import type { ShoppableVideo } from "@app/minis-legacy-sdk/templates";
import { PARTNERS } from "@app/minis-platform/partners";

export const tavridPageSize = 9;
export const tavridHomeFeedPageSize = 10;

/** What a feed learns from one call. Nothing at all when no answer came. */
export interface FeedPage {
  data?: { videos: TavridVideo[]; cursor: string | null | undefined };
  hasNextPage: boolean;
}

export interface TavridVideo {
  id?: string | null;
  encoded_id?: string | null;
  download_url?: string | null;
  file_url?: string | null;
  thumbnail_url?: string | null;
  video_posters?: { video_poster_type: string; url?: string | null }[] | null;
  products?: { product_ext_id?: string | null; vendor_id?: string | null }[] | null;
  /** The next three are the home feed's alone. */
  playlist_id?: string | null;
  creator?: { business_id?: string | null; encoded_id?: string | null } | null;
  ext_corvane?: {
    reze_id?: string | number | null;
    video_url?: string | null;
    thumbnail_url?: string | null;
  } | null;
}

/** Of a product's films, and of those of the home feed. */
export interface VideosPage {
  videos?: TavridVideo[] | null;
  paging?: { next?: string | null } | null;
}

type Answer<Page> = { page: Page } | { page?: undefined; hasNextPage: boolean };

/** `path` may be one that an answer gave as its cursor. */
export async function requestPage<Page>(path: string, method: "GET" | "POST" = "GET"): Promise<Answer<Page>> {
  const response = await minisFetch(PARTNERS.tavrid + path, {
    method,
    headers: { Accept: "application/json", "Content-Type": "application/json" },
  });
  const page: Page = await response.json();
  return response.ok ? { page } : { hasNextPage: response.status !== 404 };
}

export const getVideoUrl = ({ download_url, file_url }: TavridVideo) => download_url ?? file_url ?? "";

export function getFallbackImageUrl({ video_posters, thumbnail_url }: TavridVideo) {
  const still = video_posters?.find(({ video_poster_type }) => video_poster_type === "static");
  return (still ? still.url : thumbnail_url) ?? "";
}

const getProductsIds = ({ products }: TavridVideo) =>
  (products ?? []).flatMap(({ product_ext_id: id }) => (id ? [`gid://corvane/Product/${id}`] : []));

export const toShoppableVideo = (video: TavridVideo, externalId: string, rezeId: string): ShoppableVideo => ({
  externalId,
  videoUrl: getVideoUrl(video),
  fallbackImageUrl: getFallbackImageUrl(video),
  relatedProductsIds: getProductsIds(video),
  rezeId,
});
