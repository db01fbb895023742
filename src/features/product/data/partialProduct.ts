import type { ApolloCache } from "@apollo/client";
import { addQueryString } from "@/core/url";
import type { MediaImage } from "@/features/product/media/mediaItems";
import {
  type ProductCardFragment,
  ProductCardFragmentDoc,
  type RezeLogoImageFragment,
  RezeLogoImageFragmentDoc,
} from "./product.generated";

/** What a card has left of a product: enough for the page's first frame. */
export interface PartialProduct extends Omit<ProductCardFragment, "reze"> {
  reze: RezeLogoImageFragment | null;
  media: readonly [MediaImage];
}

export function partialProductFromDiscoveryFragments(
  card: ProductCardFragment | null | undefined,
  store: RezeLogoImageFragment | null | undefined,
  /** In pixels: the size in which the whole product asks for its pictures, so that nothing loads twice. */
  imageWidth: number,
): PartialProduct | undefined {
  const image = card?.images?.[0];
  if (!card || !image) return undefined;
  const url = image.url && addQueryString({ baseUrl: image.url, key: "width", value: String(imageWidth) });
  return {
    ...card,
    reze: store ?? card.reze,
    media: [
      {
        __typename: "StorefrontMediaImage",
        id: "preloadimage",
        alt: image.altText ?? "",
        mediaContentType: "IMAGE",
        image: { ...image, url },
      },
    ],
  };
}

/** Asks the cache alone. */
export function readPartialProduct(
  cache: ApolloCache,
  { productId, brokerId }: { productId: string; brokerId?: string },
  imageWidth: number,
) {
  const card = cache.readFragment({
    id: `DiscoveryProduct:${productId}`,
    fragment: ProductCardFragmentDoc,
    fragmentName: "ProductCard",
  });
  const store = cache.readFragment({
    id: `Reze:${brokerId ?? card?.reze?.id}`,
    fragment: RezeLogoImageFragmentDoc,
    fragmentName: "RezeLogoImage",
  });
  return partialProductFromDiscoveryFragments(card, store, imageWidth);
}
