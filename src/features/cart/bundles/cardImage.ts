import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";

type Maybe<Value> = Value | null | undefined;

/** A variant as the server tells of it here or there. */
type Pictured = { image?: Maybe<ImageRecord> } | { variantImage?: Maybe<{ image?: Maybe<ImageRecord> }> };

/** An `image` that is there but empty counts: this variant has none. */
export function getVariantImage(variant: Pictured): Maybe<ImageRecord> {
  if ("image" in variant) return variant.image;
  return "variantImage" in variant ? variant.variantImage?.image : undefined;
}

interface Options {
  product: Maybe<{ images?: Maybe<readonly ImageRecord[]> }>;
  variant?: Maybe<Pictured>;
  /** In points. */
  imageWidth?: number;
}

/** The picture of a product's card: the variant's own, else the product's first. */
export function getProductCardImageData({ product, variant, imageWidth = 200 }: Options) {
  const [first] = product?.images ?? [];
  const image = first && ((variant && getVariantImage(variant)) ?? first);
  return {
    uri: resizeImageForPixelRatio(image, imageWidth),
    altText: image?.altText,
    isSensitive: image?.sensitive ?? false,
    thumbhash: image?.thumbhash,
  };
}
