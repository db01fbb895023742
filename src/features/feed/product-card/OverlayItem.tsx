import { OverlayItemPosition } from "@app/schema";
import type { ViewStyle } from "react-native";
import type { OverlayItem as Item, OverlayCorner, ProductModel } from "@/features/feed/types";
import { Badge } from "@/shared/components/badge/Badge";
import { Box } from "@/shared/components/box/Box";
import { Spacing } from "@/shared/components/theme/sizes";
import { OverlayItemIcon } from "./OverlayItemIcon";

const EDGE = Spacing["space-12"];
/** Long enough to cross the corner. */
const SASH_WIDTH = 88;

const places: { readonly [Corner in OverlayCorner]: { position: OverlayItemPosition; style: ViewStyle } } = {
  topLeft: { position: OverlayItemPosition.TOP_LEFT, style: { top: EDGE, left: EDGE } },
  topRight: { position: OverlayItemPosition.TOP_RIGHT, style: { top: EDGE, right: EDGE } },
  bottomLeft: { position: OverlayItemPosition.BOTTOM_LEFT, style: { bottom: EDGE, left: EDGE } },
  bottomRight: { position: OverlayItemPosition.BOTTOM_RIGHT, style: { bottom: EDGE, right: EDGE } },
  cornerRight: {
    position: OverlayItemPosition.CORNER_RIGHT,
    style: { top: Spacing["space-16"], right: -Spacing["space-20"], transform: [{ rotate: "45deg" }] },
  },
};

interface Props {
  item: Item;
  corner: OverlayCorner;
  product: ProductModel;
}

/** A badge or a button in a corner of a product's picture. */
export function OverlayItem({ item, corner, product }: Props) {
  const { position, style } = places[corner];
  return (
    <Box
      position="absolute"
      // A button's label would grow out of a narrow picture.
      maxWidth={item.type === "icon" ? "85%" : undefined}
      pointerEvents="box-none"
      testID={`overlay-item-${position}`}
      style={style}
    >
      {item.type === "badge" ? (
        <Box alignSelf="flex-start" pointerEvents="none">
          <Badge
            variant={item.variant}
            text={item.label}
            strikethroughText={item.strikethroughText}
            accessibilityLabel={item.accessibilityLabel}
            width={corner === "cornerRight" ? SASH_WIDTH : undefined}
          />
        </Box>
      ) : (
        <OverlayItemIcon item={item} product={product} />
      )}
    </Box>
  );
}
