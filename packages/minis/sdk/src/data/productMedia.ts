/*
 * Turns a product's media, as the query brings them, into the records that minis get. mediaOf
 * walks the nodes in order and drops nulls and whatever recordOf has no answer for.
 */
import type { MiniProductMedia } from "@app/minis-platform";
import type { MarketplaceProductMediaFragment as Media } from "./productDetails.generated";

/** Without kinds that are newer than the mini. */
export const mediaOf = (nodes: readonly (Media | null)[]): MiniProductMedia[] =>
  nodes.flatMap((media) => (media && recordOf(media)) ?? []);

/**
 * There is no default case on purpose of the return type: an unknown `__typename` falls through to
 * undefined, which flatMap then drops. Fields are picked by name, so others, `__typename` among
 * them, don't reach the mini.
 */
function recordOf(media: Media): MiniProductMedia | undefined {
  switch (media.__typename) {
    case "MediaImage": {
      const { id, alt, image } = media;
      return { id, alt, mediaContentType: "IMAGE", image };
    }
    case "Video": {
      const { id, alt, previewImage, sources } = media;
      return { id, alt, mediaContentType: "VIDEO", previewImage, sources };
    }
    case "ExternalVideo": {
      const { id, alt, previewImage, embedUrl } = media;
      return { id, alt, mediaContentType: "EXTERNAL_VIDEO", previewImage, embedUrl };
    }
    case "Model3d": {
      const { id, alt, previewImage, sources } = media;
      return { id, alt, mediaContentType: "MODEL_3D", previewImage, sources };
    }
  }
}
