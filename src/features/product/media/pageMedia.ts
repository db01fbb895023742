import { clamp } from "es-toolkit/math/clamp";
import { parseUrl } from "@/core/url";
import type { ProductVariantFragment } from "@/features/product/data/product.generated";
import {
  filterSupportedMedia,
  isImageContentType,
  isVideoContentType,
  type MediaImage,
  type MediaItem,
  type ShownMediaItem,
} from "./mediaItems";

// Height over width.
const RATIO_MIN = 0.5;
const RATIO_MAX = 1.22;
const RATIO_UNKNOWN = 1;

/** One picture is served in many sizes, which its query tells apart. */
const pathOf = (url: string | null | undefined) => (url ? parseUrl(url).pathname : undefined);

type VariantImage = ProductVariantFragment["variantImage"];

/** What a product shows beside its variants' own pictures. */
export function mediaExcludingVariantImages<Item extends MediaItem>(
  media: readonly Item[],
  variants: readonly Pick<ProductVariantFragment, "variantImage">[],
): Item[] {
  const taken = new Set(variants.map(({ variantImage }) => pathOf(variantImage?.image?.url)).filter(Boolean));
  return media.filter((item) => !isImageContentType(item) || !taken.has(pathOf(item.image?.url)));
}

export const isSamePicture = (item: MediaItem, other: MediaItem) =>
  isImageContentType(item) &&
  isImageContentType(other) &&
  pathOf(item.image?.url) === pathOf(other.image?.url);

/** The page's media in the order in which the carousel shows them: the variant's own picture, then all that is no variant's. */
export function computeMedia(
  media: readonly MediaItem[],
  variants: readonly Pick<ProductVariantFragment, "variantImage">[],
  selected: VariantImage,
  /** What stood there while the product loaded: where it still belongs it stays, and isn't drawn anew. */
  partialImageShown?: MediaImage,
): ShownMediaItem[] {
  const all = filterSupportedMedia(media);
  const others = mediaExcludingVariantImages(all, variants);
  const first = selected?.image && variantItem(all, selected);
  const ordered = first ? [first, ...others.filter(({ id }) => id !== first.id)] : others;
  const shown = ordered.length ? ordered : all;
  if (!partialImageShown) return shown;
  const { id: placeholderId, image } = partialImageShown;
  const stays = shown.findIndex((item) => isSamePicture(item, partialImageShown));
  return shown.map((item, index) => (index === stays ? { ...item, placeholderId, image } : item));
}

/** The product's own item where it has one of that picture, with its text and id. */
function variantItem(media: readonly ShownMediaItem[], { id, image }: NonNullable<VariantImage>): MediaImage {
  const path = pathOf(image?.url);
  const own = media.filter(isImageContentType).find((item) => pathOf(item.image?.url) === path);
  return (
    own ?? {
      __typename: "StorefrontMediaImage",
      id,
      alt: image?.altText ?? null,
      mediaContentType: "IMAGE",
      image,
    }
  );
}

/** How high the carousel is for its width, so that its largest item fits. */
export function deriveMaxAspectRatioFromMedia(media: readonly MediaItem[] | null | undefined): number {
  if (!media?.length) return RATIO_MIN;
  const ratios = media.flatMap((item) => {
    const size = isImageContentType(item)
      ? item.image
      : isVideoContentType(item)
        ? item.sources?.find(({ format }) => format === "mp4")
        : undefined;
    return size?.width && size.height ? [size.height / size.width] : [];
  });
  return ratios.length ? clamp(Math.max(...ratios), RATIO_MIN, RATIO_MAX) : RATIO_UNKNOWN;
}

/** The product's model for phones that can place it in the room: it needs both forms. */
export function modelSourceOf(media: readonly MediaItem[]): { glb: string; usdz: string } | null {
  const sources = media.flatMap((item) =>
    item.__typename === "StorefrontModel3d" ? (item.modelSources ?? []) : [],
  );
  const urlOf = (wanted: string) => sources.find(({ format }) => format?.toLowerCase() === wanted)?.url;
  const [glb, usdz] = [urlOf("glb"), urlOf("usdz")];
  return glb && usdz ? { glb, usdz } : null;
}
