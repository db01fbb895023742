import { OverlayItemKind, type OverlayItemPosition } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { incentiveOverlayItem } from "@/features/feed/incentives/incentiveBadge";
import type { DiscoveryProduct, ServerOverlayItem } from "@/features/feed/serverTypes";
import type { CardSize } from "@/features/feed/sizes/cardSize";
import {
  type IconOverlayItem,
  type OverlayCorner,
  type OverlayItem,
  OverlayItemIconKind,
  type OverlayItems,
} from "@/features/feed/types";
import { discountBadgeOf, priceBadgeOf } from "./badges";

const icon = (kind: OverlayItemIconKind): IconOverlayItem => ({ type: "icon", kind });

export const FAVORITE_OVERLAY_ITEM = icon(OverlayItemIconKind.FAVORITE);
export const REMOVE_OVERLAY_ITEM = icon(OverlayItemIconKind.REMOVE);
export const ADD_TO_CART_OVERLAY_ITEM = icon(OverlayItemIconKind.ADD_TO_CART);
export const ADD_TO_PRODUCT_LIST_OVERLAY_ITEM: IconOverlayItem = {
  ...icon(OverlayItemIconKind.ADD_TO_PRODUCT_LIST),
  isAdded: false,
};
export const getQuantityOverlay = (label: string): IconOverlayItem => ({
  ...icon(OverlayItemIconKind.QUANTITY),
  label,
});

const corners: { readonly [Position in OverlayItemPosition]: OverlayCorner } = {
  TOP_LEFT: "topLeft",
  TOP_RIGHT: "topRight",
  BOTTOM_LEFT: "bottomLeft",
  BOTTOM_RIGHT: "bottomRight",
  CORNER_RIGHT: "cornerRight",
};

/** What the server wants on a product's picture. Of several items for one corner, the first that applies. */
export function toOverlayItems(
  product: DiscoveryProduct,
  serverItems: readonly ServerOverlayItem[] | null | undefined,
  cardSize?: CardSize,
): OverlayItems {
  const items: { [Corner in OverlayCorner]?: OverlayItem } = {};
  for (const { kind, position } of serverItems ?? []) {
    const corner = position && corners[position];
    if (!corner || !kind || items[corner]) continue;
    const item = overlayItem(kind, position, product, cardSize);
    if (item) items[corner] = item;
  }
  return items;
}

function overlayItem(
  kind: OverlayItemKind,
  position: OverlayItemPosition,
  product: DiscoveryProduct,
  cardSize?: CardSize,
): OverlayItem | undefined {
  switch (kind) {
    case OverlayItemKind.FAVOURITE:
      return FAVORITE_OVERLAY_ITEM;
    case OverlayItemKind.REMOVE:
      return REMOVE_OVERLAY_ITEM;
    case OverlayItemKind.ADD_TO_CART:
      return ADD_TO_CART_OVERLAY_ITEM;
    case OverlayItemKind.ADD_TO_PRODUCT_LIST:
      return { ...ADD_TO_PRODUCT_LIST_OVERLAY_ITEM, isAdded: !!product.productLists?.length };
    case OverlayItemKind.PRICE:
      return priceBadgeOf(product, cardSize);
    case OverlayItemKind.DISCOUNT:
      return discountBadgeOf(product, position);
    case OverlayItemKind.AUTOMATIC_DISCOUNT:
      return { type: "badge", variant: "discountFilled", label: t("MerchantCard.StoreDiscount.Text") };
    case OverlayItemKind.TOVO_CASH:
      return incentiveOverlayItem(product.tovoCashIncentive, undefined, position);
    case OverlayItemKind.OFFER:
      return incentiveOverlayItem(
        product.tovoCashIncentive,
        { showOffer: true, showPercentCashback: false },
        position,
      );
    case OverlayItemKind.TOVO_CASH_BACK:
      return incentiveOverlayItem(
        product.tovoCashIncentive,
        { showOffer: false, showPercentCashback: true },
        position,
      );
    default:
      // Labels and quantities come without the text that they would show.
      return undefined;
  }
}
