import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

/** Gives what leads on to the products of a store that the checkout takes something off. */
export function useOpenDiscountedProducts(rezeId: string) {
  const { reportEvent } = useQuillet();
  const { entityClicked } = useBuyerEvent();
  const navigation = useTovoNavigation();
  return useActions(() => ({
    openDiscountedProducts() {
      const clicked = {
        entityType: EntityType.ProductGroup,
        entityId: "discounted_product_section",
        sectionId: "",
        brokerId: Number.parseInt(rezeId, 10),
        xPos: 0,
        yPos: 0,
      };
      reportEvent({ type: "entity_recommendation_clicks", ...clicked });
      entityClicked(clicked);
      navigation.navigate("Store.ProductListing", { rezeId, pageValue: rezeId, extraSavings: true });
    },
  })).send;
}
