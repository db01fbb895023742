import type { ContentNodeKind, ServerContentNode } from "@/features/feed/serverTypes";
import { hasTypename, isOneOf, typenames } from "@/features/feed/vocabulary/typename";

export const ContentNodeType = typenames(
  "ProductCard",
  "ProductVariantCard",
  "MerchantCard",
  "ViewAllCard",
  "OrderTrackerCard",
  "OrderDeliveryCard",
  "AnnouncementCard",
  "ActionCard",
  "ProductFocusedMerchantCard",
  "TovoCashBalanceContentNode",
  "MerchantAnnouncementCard",
  "ShoppingEventCard",
  "ProductLineItem",
  "MiniCard",
  "ProductListItemCard",
  "RichText",
  "ThreadCard",
  "EmptyView",
  "ProductDetailsCard",
) satisfies { [Kind in ContentNodeKind]: Kind };

const isKnownKind = isOneOf(ContentNodeType);

/** An event without an end has nothing to count down to. */
export const isRenderableContentType = (node: ServerContentNode | null | undefined) =>
  isFeedShoppingEventCard(node) ? !!node.shoppingEvent?.endDate : isKnownKind(node);

// Before and after `toContentNodes`.
export const isFeedProductCard = hasTypename("ProductCard");
export const isFeedProductVariantCard = hasTypename("ProductVariantCard");
export const isFeedProductLineItem = hasTypename("ProductLineItem");
export const isFeedProductDetailsCard = hasTypename("ProductDetailsCard");
export const isFeedProductFocusedMerchantCard = hasTypename("ProductFocusedMerchantCard");
export const isFeedProductListItemCard = hasTypename("ProductListItemCard");
export const isFeedMerchantCard = hasTypename("MerchantCard");
export const isFeedMerchantAnnouncementCard = hasTypename("MerchantAnnouncementCard");
export const isFeedAnnouncementCard = hasTypename("AnnouncementCard");
export const isFeedActionCard = hasTypename("ActionCard");
export const isFeedViewAllCard = hasTypename("ViewAllCard");
export const isFeedOrderDeliveryCard = hasTypename("OrderDeliveryCard");
export const isFeedMiniCard = hasTypename("MiniCard");
export const isFeedRichText = hasTypename("RichText");
export const isFeedThreadCard = hasTypename("ThreadCard");
export const isFeedEmptyView = hasTypename("EmptyView");
export const isFeedShoppingEventCard = hasTypename("ShoppingEventCard");
export const isFeedTovoCashBalanceCard = hasTypename("TovoCashBalanceContentNode");

// What an order delivery card tracks.
export const isDeliveryCard = hasTypename("Delivery");
export const isOrderCard = hasTypename("Order");

// The two kinds of product variants: of the search for products, and of the store that sells them.
export const isDiscoveryVariant = hasTypename("DiscoveryProductVariant");
export const isStorefrontVariant = hasTypename("StorefrontProductVariant");
