import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useLatestPageViewUuid } from "@/analytics/useLatestPageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, EventType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { parseValue } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { getAdMetadata } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import { getAdTracking } from "@/features/lists/reports/adTracking";
import type { Cart, CartLine, CartOffer } from "./data/cart";

interface LineUpdate {
  cart: Cart;
  lineItem: CartLine;
  newQuantity: number;
  isMoveToFavorite?: boolean;
}

export function getLineItemUpdateEventType({
  newQuantity,
  currentQuantity,
  isMoveToFavorite,
}: {
  newQuantity: number;
  currentQuantity: number;
  isMoveToFavorite: boolean;
}) {
  if (isMoveToFavorite) return EventType.MoveToFavorite;
  if (newQuantity === 0) return EventType.Remove;
  return newQuantity > currentQuantity ? EventType.Increment : EventType.Decrement;
}

/** What the carts' screen tells of its use. */
export function useCartReports() {
  const { reportEvent } = useQuillet();
  const buyer = useBuyerEvent();
  // The carts lie under the tabs all the time, and are visited again and again.
  const pageViewUuid = useLatestPageViewUuid();

  const aboutLine = (cart: Cart, { productVariant, cost, sellingPlanAllocation }: CartLine) => ({
    cartId: cart.id,
    brokerId: safeParseInt(cart.reze.id),
    pageViewUuid,
    productId: productVariant.product?.id ?? "",
    productVariantId: productVariant.id,
    price: parseValue(cost?.pricePerQuantity?.amount ?? "0"),
    rezeCurrencyCode: cost?.pricePerQuantity?.currencyCode,
    sellingPlanId: sellingPlanAllocation?.sellingPlan?.id ?? "",
  });

  const { send } = useActions(() => ({
    interaction(
      cart: Cart,
      interactionType: InteractionType,
      interactionValue: string,
      more: { entityId?: string; sellingPlanId?: string } = {},
    ) {
      reportEvent({
        type: "entity_interaction",
        brokerId: safeParseInt(cart.reze.id),
        pageType: PageType.CartList,
        entityId: cart.id,
        entityType: EntityType.Cart,
        pageViewUuid,
        interactionType,
        interactionValue,
        ...more,
      });
    },

    offerViewed(cart: Cart, { percentThresholdMet, source }: CartOffer) {
      const isMet = percentThresholdMet === 100;
      const kind = isMet ? InteractionType.CartUpsellRowMetView : InteractionType.CartUpsellRowUnmetView;
      send.interaction(cart, kind, source?.__typename ?? "");
    },

    lineUpdated({ cart, lineItem, newQuantity, isMoveToFavorite = false }: LineUpdate) {
      const line = aboutLine(cart, lineItem);
      const eventType = getLineItemUpdateEventType({
        newQuantity,
        currentQuantity: lineItem.quantity,
        isMoveToFavorite,
      });
      if (eventType !== EventType.MoveToFavorite) {
        const report =
          eventType === EventType.Increment ? buyer.productAddedToCart : buyer.productRemovedFromCart;
        report({
          cartId: cart.id,
          brokerId: line.brokerId,
          corvaneRezeId: safeParseIntOrUndefined(cart.reze.corvaneId),
          productId: safeParseInt(line.productId),
          productVariantId: extractIdFromGID(line.productVariantId),
          quantity: newQuantity,
          variantPrice: line.price,
          currency: line.rezeCurrencyCode,
        });
      }
      reportEvent({
        type: "cart_line_item_update",
        ...line,
        pageType: PageType.CartList,
        quantity: newQuantity,
        eventType,
      });
    },

    lineViewed(cart: Cart, line: CartLine, place: { listPos: number; linePos: number }) {
      const { incentive } = cart;
      const hasMinimum = incentive && incentive.__typename !== "TovoCashCashbackIncentive";
      const below = hasMinimum ? incentive.remainingAmountToMeetMinimumOrderValue : undefined;
      const required = hasMinimum ? incentive.minimumOrderValue : undefined;
      const { campaignId, campaignType } = getAdTracking(getAdMetadata(incentive)) ?? {};
      reportEvent({
        type: "cart_line_item_impression",
        ...aboutLine(cart, line),
        ...place,
        pageType: PageType.CartList,
        quantity: line.quantity,
        offerAmountBelowMov: below ? parseValue(below.amount) : undefined,
        offerMinimumOrderValueRequired: required ? parseValue(required.amount) : undefined,
        campaignId,
        campaignType,
      });
    },
  }));
  return send;
}
