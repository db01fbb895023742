import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface Options {
  order: { id: string };
  referralSectionName?: string;
}

/** Opens an order's page from a list. */
export function useOrderCardPressAction({ order: { id }, referralSectionName }: Options) {
  const navigation = useTovoNavigation();
  const { reportEvent, page } = useQuillet();
  return {
    onPress() {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.OrderCardTapped,
        uiComponentId: id,
      });
      navigation.navigate("OrderManagement", {
        orderId: id,
        referral: { pageType: page.getPageType() },
        referralSectionName,
      });
    },
  };
}
