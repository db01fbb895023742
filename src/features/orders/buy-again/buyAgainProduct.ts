import { OrderEntityType } from "@/analytics/vocabulary";
import { extractIdFromGID } from "@/core/lib/globalIds";
import type { BuyAgainItemFragment } from "./buyAgain.generated";

/** Where a card stands in its list. */
export interface PlacedItem {
  item: BuyAgainItemFragment;
  xPos: number;
  yPos: number;
}

type ListItem = Extract<BuyAgainItemFragment, { __typename: "BuyAgainProductListItem" }>;

export const isBuyAgainProductListItem = (node: BuyAgainItemFragment): node is ListItem =>
  node.__typename === "BuyAgainProductListItem";

export const productOf = (node: BuyAgainItemFragment) =>
  isBuyAgainProductListItem(node) ? node.discoveryProduct : node;

/** The one that was bought, where that is known. */
export const variantOf = (node: BuyAgainItemFragment) =>
  isBuyAgainProductListItem(node) ? node.storefrontVariant : null;

/** How reports name it. */
export function getBuyAgainProductEntityInfo(node: BuyAgainItemFragment) {
  const variant = variantOf(node);
  return {
    ...(variant?.id
      ? { entityId: String(extractIdFromGID(variant.id)), entityType: OrderEntityType.ProductVariant }
      : { entityId: node.id, entityType: OrderEntityType.Product }),
    entityStatus: productOf(node)?.isProductDiscoveryEligible ? "eligible" : "ineligible",
  };
}

/** What a press on it reports to have opened. */
export const getOrderOpenProductInteractionValue = (node: BuyAgainItemFragment) =>
  productOf(node)?.id ?? node.id;
