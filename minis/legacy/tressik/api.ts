// Kelvane keeps the albums of stores, with shoppers' photos that the store may show.
import { minisFetch } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";

export interface AlbumPhoto {
  id: string | number;
  album_id: string | number;
  album_photo_id: number;
  /** Their numbers. One that the store doesn't sell here has none. */
  products?: readonly { native_product_id?: string | number | null }[] | null;
  tressik_cdn_photos: { square_medium_url: string };
}

interface Answer<Data> {
  data?: Data | null;
}

export class FetchError extends Error {
  override name = "FetchError";

  constructor(
    readonly response: Response,
    readonly data: unknown,
  ) {
    super("An error occurred while fetching the data.");
  }
}

const PAGE_SIZE = 10;
const newestFirst = { recency: true, desc: true };
const shownPhotos = { content_type: ["image"], has_product: true, has_permission: true };

export const getKelvaneApiEndpoint = (path: string, apiKey: string) =>
  `${PARTNERS.kelvane}/api/${path}?${new URLSearchParams({ api_key: apiKey })}`;

/** The answer with its body, or an error with both. */
export async function processFetchResponse<Body>(response: Response) {
  const isJson = response.headers.get("content-type")?.toLowerCase().includes("application/json");
  const data = await (isJson ? response.json() : response.text());
  if (!response.ok) throw new FetchError(response, data);
  return { response, data: data as Body };
}

export async function getAlbumPhoto(photoId: string, apiKey: string) {
  const url = getKelvaneApiEndpoint(`v2/media/${encodeURIComponent(photoId)}`, apiKey);
  return (await processFetchResponse<Answer<AlbumPhoto>>(await minisFetch(url))).data;
}

export async function getAlbumApprovedContent(albumId: string | number, apiKey: string, page = 1) {
  const search = new URLSearchParams({
    page: String(page),
    per_page: String(PAGE_SIZE),
    sort: JSON.stringify(newestFirst),
    filters: JSON.stringify(shownPhotos),
  });
  const url = `${getKelvaneApiEndpoint(`v2/albums/${albumId}/photos`, apiKey)}&${search}`;
  return (await processFetchResponse<Answer<AlbumPhoto[]>>(await minisFetch(url))).data;
}

/** A page of the photo's album. The photo itself comes first of all. */
export async function getAlbumContentForPhotoId(
  apiKey: string,
  photoId: string,
  page = 1,
): Promise<AlbumPhoto[]> {
  const { data: photo } = await getAlbumPhoto(photoId, apiKey);
  if (!photo) throw new Error(`No album photo found with id "${photoId}"`);
  const { data } = await getAlbumApprovedContent(photo.album_id, apiKey, page);
  const others = (data ?? []).filter(({ id }) => id !== photo.id);
  return page === 1 ? [photo, ...others] : others;
}
