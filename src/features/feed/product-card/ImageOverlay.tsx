import type { OverlayCorner, OverlayItems, ProductModel } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO } from "./defaults";
import { OverlayItem } from "./OverlayItem";

/** The last one lies on top. */
const corners = [
  "topLeft",
  "topRight",
  "bottomLeft",
  "bottomRight",
  "cornerRight",
] as const satisfies readonly OverlayCorner[];

interface Props {
  product: ProductModel;
  overlayItems?: OverlayItems;
  /** Width over height. */
  imageAspectRatio?: number;
}

/** What lies on the picture at the top of a product's card. Presses beside the buttons reach the card. */
export const ImageOverlay = ({
  product,
  overlayItems = {},
  imageAspectRatio = DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO,
}: Props) => (
  <Box
    position="absolute"
    top={0}
    left={0}
    right={0}
    zIndex={1}
    aspectRatio={imageAspectRatio}
    // Cuts the ends of the sash.
    overflow="hidden"
    borderRadius="radius-12"
    pointerEvents="box-none"
  >
    {corners.map((corner) => {
      const item = overlayItems[corner];
      return item && <OverlayItem key={corner} item={item} corner={corner} product={product} />;
    })}
  </Box>
);
