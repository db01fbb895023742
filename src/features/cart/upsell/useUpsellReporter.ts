import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { type EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import type { Cart, CartOffer } from "@/features/cart/data/cart";
import { getOfferTracking } from "@/features/lists/reports/adTracking";
import {
  type RecommendationEvent,
  reportRecommendationPressed,
  reportRecommendationViewed,
} from "./upsellReports";

/** Hears what the user does in the sheet with what goes well with a cart. */
export interface UpsellReporter {
  upsellSheetOpened: (cart: Cart) => void;
  upsellSheetClosed: (cart: Cart) => void;
  upsellNavigateToCheckoutPressed: (cart: Cart) => void;
  upsellCartInfoRowPressed: (cart: Cart) => void;
  upsellRecommendationPressed: (event: RecommendationEvent) => void;
  upsellRecommendationViewed: (event: RecommendationEvent) => void;
  upsellOfferViewed?: (seen: { cart: Cart; offer?: CartOffer }) => void;
}

/** Carts name the campaign of the store's cash offer, and not that of any other incentive. */
const withOffer = (event: RecommendationEvent): RecommendationEvent => ({
  ...event,
  campaign: getOfferTracking(event.eventData.item.tovoCashOffer),
});

/** Reports as from the current page, with the cart as an entity of that type. */
export function useUpsellReporter(entityType: EntityType): UpsellReporter {
  const { reportEvent } = useQuillet();
  const buyer = useBuyerEvent();
  const interaction = (interactionType: InteractionType) => (cart: Cart) =>
    reportEvent({
      type: "entity_interaction",
      interactionType,
      entityId: cart.id,
      entityType,
      brokerId: safeParseInt(cart.reze.id),
    });
  return useActions(() => ({
    upsellSheetOpened: interaction(InteractionType.AddToCartUpsellSheetOpened),
    upsellSheetClosed: interaction(InteractionType.AddToCartUpsellSheetClosed),
    upsellNavigateToCheckoutPressed: interaction(InteractionType.AddToCartUpsellNavigateToCheckout),
    upsellCartInfoRowPressed: interaction(InteractionType.AddToCartUpsellCartInfoRowPressed),
    upsellRecommendationPressed: (event: RecommendationEvent) =>
      reportRecommendationPressed({ reportEvent, buyer }, withOffer(event)),
    upsellRecommendationViewed: (event: RecommendationEvent) =>
      reportRecommendationViewed({ reportEvent, buyer }, withOffer(event)),
  })).send;
}
