// The posts that the app's page shows, in the partner's form: for when the partner doesn't answer.
import type { MiniCollectionItem, MiniEntryPoint } from "@app/minis-legacy-sdk";
import { type Hotspot, type Item, PRODUCT_GID_PREFIX } from "./item";

/**
 * The shape of the partner's answer too, so `useItems` can give out either one in the same way.
 */
export interface Items {
  items: readonly Item[];
}

/**
 * Null without an entry point or for one of another type, which `usePosts` reads as a page with no
 * posts.
 */
export function mapEntrypointDetails(entryPoint: MiniEntryPoint | null): Items | null {
  switch (entryPoint?.type) {
    case "IMAGE_COLLECTION_V2":
      return mapImageCollectionV2EntrypointDetails(entryPoint);
    case "VIDEO_COLLECTION_V2":
      return mapVideoCollectionV2EntrypointDetails(entryPoint);
    default:
      return null;
  }
}

export const mapImageCollectionV2EntrypointDetails = ({ collectionItems }: MiniEntryPoint): Items => ({
  items: (collectionItems ?? []).map((item) => ({ ...postOf(item, item.image?.url), video: false })),
});

/**
 * Only `corvane_video` can hold an address, so `videoDisplay` gives the app's own film or, without
 * one, null.
 */
export const mapVideoCollectionV2EntrypointDetails = ({ collectionItems }: MiniEntryPoint): Items => ({
  items: (collectionItems ?? []).map((item) => ({
    ...postOf(item, item.fallbackImage?.url),
    video: true,
    corvane_video: item.video?.embeddedUrl,
    ig_video: null,
    cf_video: null,
  })),
});

/**
 * A picture's size isn't known here and is given as 0. Without `relatedProducts` the post gets an
 * empty list of hotspots.
 */
const postOf = ({ externalId, rezeId, relatedProducts }: MiniCollectionItem, picture?: string) => ({
  id: externalId,
  reze_id: rezeId,
  caption_text: "",
  corvane_image_url: picture,
  standard_image_url: picture,
  standard_image_width: 0,
  standard_image_height: 0,
  repost: false,
  repost_username: null,
  repost_avatar: null,
  hotspots: (relatedProducts ?? []).map(mapRelatedProducts),
});

export const mapRelatedProducts = ({ productId }: { productId: string }): Hotspot => ({
  id: null,
  top_percent: null,
  left_percent: null,
  product_id: productId.replace(PRODUCT_GID_PREFIX, ""),
  product_gid: productId,
});
