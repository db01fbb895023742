import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import {
  getBuyAgainProductEntityInfo,
  getOrderOpenProductInteractionValue,
  type PlacedItem,
} from "./buyAgainProduct";

/** Reports what is seen and pressed on the screen of all products to buy again. */
export function useBuyAgainReporting() {
  const { reportEvent, page } = useQuillet();
  const about = ({ item, xPos, yPos }: PlacedItem) => ({
    ...getBuyAgainProductEntityInfo(item),
    xPos,
    yPos,
    referralPageType: page.getReferralPageType(),
    referralPageValue: page.getReferralPageValue(),
  });
  return useActions(() => ({
    reportImpression: (seen: PlacedItem) => reportEvent({ type: "order_entity_impression", ...about(seen) }),
    reportPress: (pressed: PlacedItem) =>
      reportEvent({
        type: "order_entity_interaction",
        ...about(pressed),
        interactionType: InteractionType.OrderOpenProduct,
        interactionValue: getOrderOpenProductInteractionValue(pressed.item),
      }),
  })).send;
}
