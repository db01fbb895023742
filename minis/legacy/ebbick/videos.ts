import type { MiniCollectionItem } from "@app/minis-legacy-sdk";
import type { ShoppableVideo } from "@app/minis-legacy-sdk/templates";

export const toShoppableVideo = (item: MiniCollectionItem): ShoppableVideo => ({
  externalId: item.externalId ?? "",
  videoUrl: item.video?.embeddedUrl ?? "",
  fallbackImageUrl: item.fallbackImage?.url,
  relatedProductsIds: (item.relatedProducts ?? []).map(({ productId }) => productId),
  rezeId: item.rezeId ?? "",
});

/** The partner's ids are JSON, whose `o` tells how the film lies. Without a word it stands. */
export function isVideoPortrait(externalId: string) {
  try {
    const { o } = JSON.parse(externalId);
    return !o || String(o).startsWith("P");
  } catch {
    return true;
  }
}
