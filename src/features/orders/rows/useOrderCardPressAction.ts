import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";

interface Options {
  order: { id: string };
  page: PageType;
  referralSectionName?: string;
}

/** Opens an order's page from a list. */
export function useOrderCardPressAction({ order: { id }, page, referralSectionName }: Options) {
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  return {
    onPress() {
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.OrderCardTapped,
        uiComponentId: id,
      });
      navigation.navigate("OrderManagement", {
        orderId: id,
        referral: { pageType: page },
        referralSectionName,
      });
    },
  };
}
