/*
 * Turns the partner's posts into items for the picture and film templates. Each builder gives one
 * item or an empty list, so a caller can convert and filter with one flatMap.
 */
import type { GallimoPost } from "./api";

const pictureOf = ({ images }: GallimoPost) => images?.standard_resolution?.url;

/**
 * A product tagged twice is kept once, at its first place: 7, 8, 7 gives 7, 8.
 */
const relatedProductsIdsOf = ({ tagged_products }: GallimoPost) => [
  ...new Set((tagged_products ?? []).map(({ gid }) => gid)),
];

/** Nothing for a post without a picture. */
export function buildShoppablePostsModelViewItem(post: GallimoPost) {
  const url = pictureOf(post);
  if (!url) return [];
  return {
    externalId: post.id,
    description: post.caption?.text,
    image: { url },
    relatedProductsIds: relatedProductsIdsOf(post),
  };
}

/** Nothing for a post without a film. */
export function buildShoppableVideosModelViewItem(post: GallimoPost) {
  const videoUrl = post.videos?.standard_resolution?.url;
  if (!videoUrl) return [];
  return {
    externalId: post.id,
    videoUrl,
    fallbackImageUrl: pictureOf(post),
    relatedProductsIds: relatedProductsIdsOf(post),
  };
}
