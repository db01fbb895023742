import type { ProductMediaFragment } from "@/features/product/data/product.generated";

export type MediaItem = ProductMediaFragment;
export type MediaImage = Extract<MediaItem, { __typename: "StorefrontMediaImage" }>;
export type MediaVideo = Extract<MediaItem, { __typename: "StorefrontVideo" }>;
type MediaExternalVideo = Extract<MediaItem, { __typename: "StorefrontExternalVideo" }>;
/** What a carousel can show. */
export type ShownMediaItem = (MediaImage | MediaVideo | MediaExternalVideo) & {
  /** The id of what stood there while the product loaded, and stays. */
  placeholderId?: string;
};

type Maybe = MediaItem | null | undefined;

export const isImageContentType = (item: Maybe): item is MediaImage =>
  item?.__typename === "StorefrontMediaImage";
export const isVideoContentType = (item: Maybe): item is MediaVideo => item?.__typename === "StorefrontVideo";
export const isExternalVideoContentType = (item: Maybe): item is MediaExternalVideo =>
  item?.__typename === "StorefrontExternalVideo";

export const filterSupportedMedia = (media: readonly MediaItem[] | null | undefined): ShownMediaItem[] =>
  (media ?? []).filter(
    (item): item is ShownMediaItem =>
      isImageContentType(item) || isVideoContentType(item) || isExternalVideoContentType(item),
  );
