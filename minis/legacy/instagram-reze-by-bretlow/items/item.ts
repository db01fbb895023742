/** A post, as the partner sends it. */
export interface Item {
  /** The same as its `externalId` in the app's page, but some come as numbers. */
  id: string | number | null;
  reze_id?: string | null;
  caption_text?: string | null;
  corvane_image_url?: string | null;
  standard_image_url?: string | null;
  /** In pixels; 0 when nobody knows. */
  standard_image_width?: number;
  standard_image_height?: number;
  video: boolean;
  corvane_video?: string | null;
  /** Its address runs out. */
  ig_video?: string | null;
  cf_video?: string | null;
  /** Somebody else had it first. */
  repost?: boolean;
  repost_username?: string | null;
  repost_avatar?: string | null;
  hotspots?: readonly Hotspot[] | null;
}

/** A product in a post. */
export interface Hotspot {
  id: string | number | null;
  top_percent?: number | null;
  left_percent?: number | null;
  /** Its number. */
  product_id?: string | null;
  /** Its global id. */
  product_gid?: string;
}

export const PRODUCT_GID_PREFIX = "gid://corvane/Product/";

/** Comparable with what the app's page calls it. */
export const idOf = ({ id }: Item) => String(id ?? "");

export const isVideoItem = ({ video }: Item) => video;
export const imageDisplay = (item: Item) => item.standard_image_url;

/** The address of a film that still plays. */
export function videoDisplay({ corvane_video, ig_video, cf_video }: Item) {
  if (corvane_video) return corvane_video;
  return isStillValid(ig_video) ? ig_video : cf_video;
}

/** Instagram's addresses say in hexadecimal seconds how long they are good for. */
function isStillValid(url: string | null | undefined) {
  const [, query = ""] = url?.split("?") ?? [];
  const expiry = query.split("&").find((parameter) => parameter.startsWith("oe="));
  return Number.parseInt(expiry?.slice("oe=".length) ?? "", 16) * 1000 >= Date.now();
}
